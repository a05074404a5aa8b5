// Sound and figures on a page of their own, without the app around them.

import { setOwners, tell } from '../../public/app/shell/owner.ts';
import { sound } from '../../public/app/sound/index.ts';

export { vmLive, vmSpeak } from '../../public/app/cat/figure.ts';
export { FAIRIES } from '../../public/app/fairy/fairies.ts';
export { fairyFigure, fyAct } from '../../public/app/fairy/figure.ts';
export { bindLang } from '../../public/app/shell/language.ts';
export { readAloud, stopRead } from '../../public/app/shell/speech.ts';
export { data } from '../../public/app/shell/state.ts';
export { SFX } from '../../public/app/sound/effects.ts';
export { fairySay } from '../../public/app/sound/voice.ts';
export { SPIRIT_VIDS } from '../../public/data/spirit_frames.ts';
export { VELMO_CATS } from '../../public/data/velmo_frames.ts';

// Sound is the only owner named here, where the whole app may have others. It is named before the
// start is told, so that the start has an owner to reach; keep the two calls in this order.
setOwners([sound]);
tell('start');
