import './look.css';

export { vCats } from './cats.ts';
export { vmFu, vmFuReset } from './followups.ts';
export { vmMore } from './quota.ts';
export { changeTopic } from './room.ts';
export { vmSend, vVmChat } from './vmchat.ts';
