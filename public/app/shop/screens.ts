export { pickConcernPartner, pickOwner, pickPartner, submitOrder } from './form.ts';
export { payAnew, pressPay, testOrder, vPay } from './pay.ts';
export { jumpTo, vPremium } from './premium.ts';
export { vReport } from './report.ts';
