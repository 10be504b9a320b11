import { SarvoCore } from 'sarvo_core';

/** What all repayment screens share is there before the first of them is drawn. */
export async function withRepayment<T>(screens: Promise<T>): Promise<T> {
  const { registerRepayment } = await import('./registerRepayment.ts');
  registerRepayment(SarvoCore.I.di);
  return screens;
}
