export { fixConcern, markConcern } from './choice.ts';
export { cancelPartner, choosePartner } from './partner.ts';
