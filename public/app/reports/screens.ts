import './look.css';

export { cancelPartner, choosePartner } from './partner.ts';
export { needsOf, readReport, vMine } from './reader.ts';
