import { KubPlatform } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { type Begun, type BegunEnd, BegunStoreToken } from 'sarvo_shared';

/** In milliseconds. For so long, a browser's customer may still be paying although the app was loaded anew. */
const longestAbsence = KubPlatform.os === 'web' ? 15 * 60_000 : 0;

/** The gateway's page sends the customer back to an app that was loaded anew meanwhile. The mark proves that it does. */
export async function keepGatewayAnswer(locator: ServiceLocator, link: string): Promise<void> {
  const [, mark, query] = /\/gateway\/result\/([\w-]+)(?:\?(.*))?/.exec(link) ?? [];
  const answer = new URLSearchParams(query).get('answer') ?? '';
  if (mark) await locator.get(BegunStoreToken).lose({ mark }, { answer });
}

/** What the gateway has said of a payment. Whoever left it without an answer may have paid before. */
export function findGatewayEnd({ at, details: { answer } }: Begun): BegunEnd | 'open' | undefined {
  if (answer) return answer === 'Success' ? 'done' : 'notDone';
  return answer === undefined && Date.now() - at < longestAbsence ? 'open' : undefined;
}
