import './look.css';

export { vCats } from './cats.ts';
export { vmSend, vVmChat } from './vmchat.ts';
