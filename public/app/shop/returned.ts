export { handlePayReturn, pressCheck, settlePayments } from './confirm.ts';
