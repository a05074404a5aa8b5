import './look.css';

export * from './invitation.ts';
export { vMres } from './result.ts';
