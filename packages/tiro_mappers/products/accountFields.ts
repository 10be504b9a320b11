/** What the back-end tells of every revolving account. */
export const accountFields = [
  'availableLimit',
  'outstandingAmount',
  'totalLimit',
  'currency',
  'holdBalance',
  'ownFunds',
  'isBlocked',
  'isTerminated',
] as const;
