export { cancelPartner, choosePartner } from './partner.ts';
