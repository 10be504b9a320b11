import type { Page } from 'playwright-core';

/** A link of the lender opens in the running app, as on phones and from another tab. */
export const followLink = (page: Page, path: string) =>
  page.evaluate(
    (link) =>
      new Promise<void>((resolve) => {
        const tabs = new BroadcastChannel('tiro.links');
        tabs.onmessage = ({ data }: { data: { readonly app?: string } }) => {
          tabs.postMessage({ link, app: data.app });
          tabs.close();
          resolve();
        };
        tabs.postMessage({ link });
      }),
    new URL(path, page.url()).href,
  );
