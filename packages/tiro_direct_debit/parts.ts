// For packages that lead here.

export { findBegunContract } from './infrastructure/mandate/begunMandates.ts';
export { offersDirectDebit } from './infrastructure/mandate/offersDirectDebit.ts';
