import type { ServiceLocator } from 'sarvo_core';
import { type Begun, type BegunStore, BegunStoreToken } from 'sarvo_shared';

/** What Payoo says of a payment. From here on, neither the lock nor the end of the app can lose it. */
export async function keepAnswer(
  begun: Pick<BegunStore, 'lose' | 'forget'>,
  payment: Pick<Begun, 'mark'>,
  answer: string,
): Promise<void> {
  // Whoever has turned back has paid nothing, and knows.
  if (!answer) return begun.forget(payment);
  // The app may have been loaded anew before it could note that Payoo had opened.
  await begun.lose(payment, { answer });
}

/** Payoo's page sends the customer back to an app that was loaded anew meanwhile. The mark proves that it does. */
export async function keepBillAnswer(locator: ServiceLocator, link: string): Promise<void> {
  const [, mark, query] = /\/bills\/result\/([\w-]+)\?(.*)/.exec(link) ?? [];
  const answer = new URLSearchParams(query).get('answer') ?? '';
  if (mark) await keepAnswer(locator.get(BegunStoreToken), { mark }, answer);
}
