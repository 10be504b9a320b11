import { parseUrl } from './OpenedDeeplink.ts';

interface DynamicLinkOptions {
  /** Ends in "/". */
  readonly prefix: string;
  /** What the app opens. */
  readonly link: string;
  readonly packageName: string;
  readonly storeAppId: string;
}

/** A link that leads to the store where the app is missing. The names in it are the link service's own. */
export function buildDynamicLink({ prefix, link, packageName, storeAppId }: DynamicLinkOptions): string {
  const query = { link, apn: packageName, amv: '1', ibi: packageName, isi: storeAppId, imv: '1' };
  return `${prefix}?${new URLSearchParams(query)}`;
}

/** What a dynamic link opens in the app. */
export function readDynamicLink(dynamicLink: string): string | undefined {
  return parseUrl(dynamicLink)?.searchParams.get('link') ?? undefined;
}
