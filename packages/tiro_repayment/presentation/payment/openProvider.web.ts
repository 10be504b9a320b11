import type { HandOver } from './HandOver.ts';
import { openProviderPage } from './openProviderPage.ts';

/** In the browser, every provider is a page. Those whose SDK would know the way back are told it. */
export const openProvider: HandOver = (core, order) => {
  const { method, openingToken, returnAddress, settings } = order;
  // Most name their own page.
  const url = new URL(openingToken, settings.browserPages || undefined);
  if (method === 'zalo' || method === 'vnpay' || method === 'grabmoca') {
    url.searchParams.set('returnUrl', returnAddress);
  }
  return openProviderPage(core, { ...order, openingToken: url.href });
};
