import './look.css';

export { needsOf, readReport, vMine } from './reader.ts';
