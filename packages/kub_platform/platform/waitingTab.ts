import { randomUuid } from './randomUuid.web.ts';
import { returnAddress } from './returnAddress.web.ts';

const channelName = 'tiro.links';
/** Another tab answers at once; one that is frozen never does. */
const patience = 500;

type Message = {
  readonly link?: string;
  readonly taken?: string;
  /** Where the app is open. With a link: this tab shall open it. */
  readonly app?: string;
};

/**
 * Browsers open a link into the app in a tab of its own. Gives it to the tab that waits for it, else to one where the
 * app is open, if there is any.
 */
export async function passToWaitingTab(link: string): Promise<boolean> {
  let channel: BroadcastChannel;
  try {
    channel = new BroadcastChannel(channelName);
  } catch {
    // The browser refuses all site data, which the start will say.
    return false;
  }
  return new Promise((resolve) => {
    let openApp: string | undefined;
    const end = (isTaken: boolean) => {
      clearTimeout(timer);
      channel.close();
      resolve(isTaken);
    };
    const timer = setTimeout(() => {
      if (openApp) channel.postMessage({ link, app: openApp });
      end(openApp !== undefined);
    }, patience);
    channel.onmessage = ({ data }: { data: Message }) => {
      if (data.taken === link) end(true);
      openApp ??= data.app;
    };
    channel.postMessage({ link });
  });
}

/** Takes the links that no screen waited for, as the app does on phones. Until the answer is called. */
export function takeLinks(open: (link: string) => void): () => void {
  const channel = new BroadcastChannel(channelName);
  const app = randomUuid();
  channel.onmessage = ({ data: { link, app: chosen } }: { data: Message }) => {
    if (link === undefined) return;
    if (chosen === undefined) channel.postMessage({ app });
    else if (chosen === app) open(link);
  };
  return () => channel.close();
}

/** Waits for links from other tabs, until the answer is called. `take` says whether it wanted the link. */
export function waitForLinks(take: (link: string) => boolean): () => void {
  const channel = new BroadcastChannel(channelName);
  channel.onmessage = ({ data }: { data: Message }) => {
    if (data.link !== undefined && !data.app && take(data.link)) channel.postMessage({ taken: data.link });
  };
  return () => channel.close();
}

/**
 * For a page of others that opens in a tab of its own: where it sends the customer back to, and what it says then. By
 * a random `mark`, an app that was loaded anew meanwhile still knows what the answer is about.
 */
export function waitForReturn(name: string, mark?: string) {
  const returnUrl = returnAddress(name, mark);
  let stop = () => {};
  const answer = new Promise<URLSearchParams>((resolve) => {
    stop = waitForLinks((link) => {
      if (!link.startsWith(`${returnUrl}?`)) return false;
      resolve(new URL(link).searchParams);
      return true;
    });
  });
  return { returnUrl, answer, stop };
}
