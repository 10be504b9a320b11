import { returnAddress } from './returnAddress.web.ts';

const channelName = 'tiro.links';
/** Another tab answers at once; one that is frozen never does. */
const patience = 500;

type Message = { readonly link?: string; readonly taken?: string };

/** Browsers open a link into the app in a tab of its own. Gives it to the tab that waits for it, if there is one. */
export function passToWaitingTab(link: string): Promise<boolean> {
  const channel = new BroadcastChannel(channelName);
  return new Promise((resolve) => {
    const end = (isTaken: boolean) => {
      clearTimeout(timer);
      channel.close();
      resolve(isTaken);
    };
    const timer = setTimeout(() => end(false), patience);
    channel.onmessage = ({ data }: { data: Message }) => {
      if (data.taken === link) end(true);
    };
    channel.postMessage({ link });
  });
}

/** Waits for links from other tabs, until the answer is called. `take` says whether it wanted the link. */
export function waitForLinks(take: (link: string) => boolean): () => void {
  const channel = new BroadcastChannel(channelName);
  channel.onmessage = ({ data }: { data: Message }) => {
    if (data.link !== undefined && take(data.link)) channel.postMessage({ taken: data.link });
  };
  return () => channel.close();
}

/** For a page of others that opens in a tab of its own: where it sends the customer back to, and what it says then. */
export function waitForReturn(name: string) {
  const returnUrl = returnAddress(name);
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
