import { KubPlatform } from 'kub_platform';
import { waitForReturn } from 'kub_platform/waitingTab';
import type { OpenPayoo } from './PayooOrder.ts';

/** Browsers have no SDKs: a page in another tab stands in, and comes back with the answer. */
export const openPayoo: OpenPayoo = async ({ serviceId, settings, mark, onOpened }) => {
  const { returnUrl, answer, stop } = waitForReturn('bills', mark);
  const page = new URL(`payoo/${encodeURIComponent(serviceId)}`, settings.browserPages);
  page.searchParams.set('returnUrl', returnUrl);
  try {
    if (!(await KubPlatform.launchUrl(page.href))) throw new Error('The browser opened no tab');
    onOpened();
    return (await answer).get('answer') ?? undefined;
  } finally {
    stop();
  }
};

/** In milliseconds. Its page stays open where the app is loaded anew. */
export const longestAbsence = 15 * 60_000;
