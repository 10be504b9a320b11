// For packages that lead here.

export { findBegunMandate } from './infrastructure/mandate/findBegunMandate.ts';
export { offersDirectDebit } from './infrastructure/mandate/offersDirectDebit.ts';
