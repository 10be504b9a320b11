import { waitForReturn } from 'kub_platform/waitingTab';
import type { StartVideoCall } from './VideoCall.ts';

const brokenOff = -1;
/**
 * In seconds. Browsers call a tab closed as soon as its page leads back to the app, which has yet to load there and to
 * pass on how the call ended. Meanwhile this one is hidden: whoever looks at it is no longer on their way back.
 */
const patience = () => (document.visibilityState === 'hidden' ? 60 : 15);

/** Browsers have no SDK: a page in another tab stands in, and comes back with how the call ended. */
export const startVideoCall: StartVideoCall = async (_, browserPage) => {
  const { returnUrl, answer, stop } = waitForReturn('calls');
  const page = new URL(browserPage);
  page.searchParams.set('returnUrl', returnUrl);
  const tab = window.open(page, '_blank');
  if (!tab) throw new Error('The browser opened no tab');
  // The other page must not steer this one.
  tab.opener = null;

  let watch: ReturnType<typeof setInterval> | undefined;
  const left = new Promise<undefined>((resolve) => {
    let secondsClosed = 0;
    watch = setInterval(() => {
      if (tab.closed && ++secondsClosed > patience()) resolve(undefined);
    }, 1000);
  });
  try {
    const end = await Promise.race([answer, left]);
    return Number(end?.get('result') ?? brokenOff);
  } finally {
    clearInterval(watch);
    stop();
  }
};
