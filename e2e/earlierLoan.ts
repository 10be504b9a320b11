/** Whoever has paid one back agreed to electronic services then, and signs without being asked again. */
export const earlierLoan = {
  contractNumber: '3302210111',
  type: 'cash',
  product: 'Vay tiền mặt',
  amount: 6_000_000,
  instalment: 1_100_000,
  interest: 1.5,
  term: 6,
  paid: 6,
  dueIn: -90,
};
