import './look.css';

export { vBio } from './bio.ts';
export { forgetDream, searchDreams, vDream } from './dream.ts';
export { vIching } from './iching.ts';
export { vLifenum } from './lifenum.ts';
