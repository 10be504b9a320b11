/** What all repayment screens share, for their routes. */
export const register = async () => (await import('./registerRepayment.ts')).registerRepayment;
