import { SarvoCore } from 'sarvo_core';

/** What all screens of this package share is there before the first of them is drawn. */
export async function withTransactions<T>(screens: Promise<T>): Promise<T> {
  const { registerTransactions } = await import('./registerTransactions.ts');
  registerTransactions(SarvoCore.I.di);
  return screens;
}
