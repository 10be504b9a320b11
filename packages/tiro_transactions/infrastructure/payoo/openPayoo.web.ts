import { KubPlatform, randomUuid } from 'kub_platform';
import { waitForLinks } from 'kub_platform/waitingTab';
import type { OpenPayoo } from './PayooOrder.ts';

/** Browsers have no SDKs: a page in another tab stands in, and comes back with the answer. */
export const openPayoo: OpenPayoo = async ({ serviceId, settings }) => {
  // Nobody else knows it, so that no other page can answer.
  const returnUrl = new URL(`/bills/result/${randomUuid()}`, window.location.origin).href;
  const page = new URL(`payoo/${encodeURIComponent(serviceId)}`, settings.browserPages);
  page.searchParams.set('returnUrl', returnUrl);
  let stopWaiting = () => {};
  const answer = new Promise<string | undefined>((resolve) => {
    stopWaiting = waitForLinks((link) => {
      if (!link.startsWith(`${returnUrl}?`)) return false;
      resolve(new URL(link).searchParams.get('answer') ?? undefined);
      return true;
    });
  });
  try {
    if (!(await KubPlatform.launchUrl(page.href))) throw new Error('The browser opened no tab');
    return await answer;
  } finally {
    stopWaiting();
  }
};
