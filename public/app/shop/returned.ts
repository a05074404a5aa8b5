export { handlePayReturn } from './confirm.ts';
