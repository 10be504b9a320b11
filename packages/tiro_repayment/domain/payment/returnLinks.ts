import type { PaymentAnswer } from './PaymentAnswer.ts';
import { type OnlineMethod, providers } from './providers.ts';

const methods = Object.keys(providers) as OnlineMethod[];

/** Reads the link that a provider sends the customer back with. Anybody can write one: it proves nothing. */
export function readReturnLink(
  link: string,
): { readonly method: OnlineMethod; readonly answer: PaymentAnswer } | undefined {
  const [address = ''] = link.split(/[?#]/);
  const method = methods.find((it) => `/${address}`.includes(providers[it].returnMark));
  return method && { method, answer: providers[method].readAnswer(queryOf(link)) };
}

/** What the page says once it is where the provider sends customers who are done; nothing on the way there. */
export function readReturnPage(
  method: OnlineMethod,
  url: string,
  returnAddress: string,
): PaymentAnswer | undefined {
  if (!URL.canParse(url) || new URL(url).hostname !== hostOf(returnAddress)) return undefined;
  const answer = providers[method].readAnswer(queryOf(url));
  return answer.says === 'unclear' ? undefined : answer;
}

/** Providers are told a whole address or a host alone. */
const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).hostname : address);

function queryOf(link: string): URLSearchParams {
  const [, query = ''] = /\?([^#]*)/.exec(link.includes('?') ? link : decoded(link)) ?? [];
  // In Base64, a plus sign is no blank.
  const parameters = new URLSearchParams(query.replaceAll('+', '%2B'));
  return new URLSearchParams([...parameters].map(([name, value]) => [name, decoded(value)]));
}

/** Some providers encode what is encoded already. */
function decoded(link: string): string {
  try {
    return decodeURIComponent(link);
  } catch {
    return link;
  }
}
