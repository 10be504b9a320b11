import { KubPlatform } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { type Begun, type BegunEnd, BegunStoreToken } from 'sarvo_shared';

/** In milliseconds. For so long, a browser's customer may still be paying although the app was loaded anew. */
const longestAbsence = KubPlatform.os === 'web' ? 15 * 60_000 : 0;

/** The gateway's page sends the customer back to an app that was loaded anew meanwhile. The mark proves that it does. */
export async function keepGatewayAnswer(locator: ServiceLocator, link: string): Promise<void> {
  const [, mark, query] = /\/gateway\/result\/([\w-]+)(?:\?(.*))?/.exec(link) ?? [];
  const answer = new URLSearchParams(query).get('answer') ?? '';
  if (mark) await locator.get(BegunStoreToken).learn({ mark }, { answer, isOpened: true, isLost: true });
}

/** What the gateway has said of a payment. Whoever left it without an answer may have paid before. */
export function gatewayEnd({ details: { answer } }: Begun): BegunEnd | undefined {
  if (!answer) return undefined;
  return answer === 'Success' ? 'done' : 'notDone';
}

/** The same for who has left the payment's screen. */
export function findGatewayEnd(payment: Begun): BegunEnd | 'unknown' | undefined {
  const mayCome = payment.details.answer === undefined && Date.now() - payment.at < longestAbsence;
  return gatewayEnd(payment) ?? (mayCome ? undefined : 'unknown');
}
