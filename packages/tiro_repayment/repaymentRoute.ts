import { screenRoutesWith } from 'sarvo_core';

/** The route of a screen that needs what all of repayment share. */
export const repaymentRoute = screenRoutesWith({
  register: async () => (await import('./registerRepayment.ts')).registerRepayment,
});
