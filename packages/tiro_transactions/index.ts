export { BillReportsToken } from './infrastructure/payoo/BillReports.ts';
export { keepBillAnswer } from './infrastructure/payoo/keepAnswer.ts';
export { TiroTransactions } from './TiroTransactions.ts';
