import { KubPlatform } from 'kub_platform';
import { waitForReturn } from 'kub_platform/waitingTab';
import type { OpenPayoo } from './PayooOrder.ts';

/** Browsers have no SDKs: a page in another tab stands in, and comes back with the answer. */
export const openPayoo: OpenPayoo = async ({ serviceId, settings }) => {
  const { returnUrl, answer, stop } = waitForReturn('bills');
  const page = new URL(`payoo/${encodeURIComponent(serviceId)}`, settings.browserPages);
  page.searchParams.set('returnUrl', returnUrl);
  try {
    if (!(await KubPlatform.launchUrl(page.href))) throw new Error('The browser opened no tab');
    return (await answer).get('answer') ?? undefined;
  } finally {
    stop();
  }
};
