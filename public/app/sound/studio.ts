// All that needs the audio context, for those who load it on first use.
export { SFX } from './effects.ts';
export { musicDuck, musicStart, musicStop, musRender } from './music.ts';
export { recording, resetVoice, vcStop } from './voice.ts';
