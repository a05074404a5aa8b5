import './look.css';

export { vKong } from './beans.ts';
export { turnCard, vCards3 } from './cards.ts';
export { vHits } from './hitlog.ts';
export { vLevel } from './level.ts';
