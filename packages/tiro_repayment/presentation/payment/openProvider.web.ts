import { RepaymentScreens } from '../../domain/screens.ts';
import type { HandOver } from './HandOver.ts';

/** In the browser, every provider is a page. Those whose SDK would know the way back are told it. */
export const openProvider: HandOver = async (
  { navigator },
  { method, openingToken, returnAddress, settings },
) => {
  // Most name their own page.
  const url = new URL(openingToken, settings.browserPages || undefined);
  if (method === 'zalo' || method === 'vnpay' || method === 'grabmoca') {
    url.searchParams.set('returnUrl', returnAddress);
  }
  const page = { method, url: url.href, returnAddress };
  return (
    (await navigator.pushTyped(RepaymentScreens.ProviderPageScreen, { arguments: page })) ?? { says: 'left' }
  );
};
