// For packages that lead here.

export { keepBillAnswer } from './infrastructure/payoo/keepAnswer.ts';
