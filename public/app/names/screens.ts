import './look.css';

export { submitMatch, vNameMatch } from './match.ts';
export { nmAct, submitSurname, vNaming } from './naming.ts';
export { submitName, vName } from './reading.ts';
export { forgetNames, forgetSurname } from './state.ts';
