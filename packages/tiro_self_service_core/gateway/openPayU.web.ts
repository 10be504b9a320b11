import { returnAddress } from 'kub_platform';
import { hosts } from 'tiro_config';
import { SelfServiceScreens } from '../domain/screens.ts';
import type { OpenPayU } from './PayU.ts';

/** Browsers have no SDK: a page stands in, and comes back with the answer. */
export const openPayU: OpenPayU = ({ navigator }, { transactionId }, mark) => {
  const back = returnAddress('gateway', mark);
  const page = new URL(encodeURIComponent(transactionId), hosts.providerPagesUrl);
  page.searchParams.set('returnUrl', back);
  return navigator.pushTyped(SelfServiceScreens.GatewayPageScreen, {
    arguments: { url: page.href, returnAddress: back },
  });
};
