import './look.css';

export { fyBreathe } from './breathe.ts';
export { alarmOff, alarmOn, changeTime, ringExactly, switchEvening } from './calls.ts';
export { giveCandy, pickFairy, sayHi } from './care.ts';
export { forgetCheckIn, fyCheckSave, pickMood, tellAgain } from './checkin.ts';
export { readMorning, vFairy } from './house.ts';
export { tapFairy } from './stroke.ts';
