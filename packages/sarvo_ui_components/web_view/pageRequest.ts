import { isOnHost, type WebPages } from 'sarvo_shared_core';
import type { WebViewArguments } from './WebViewArguments.ts';

export interface PageRequest {
  readonly uri: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly forgetsCustomer: boolean;
}

/** Links in content lead here too: only web pages open, and only the lender's own hear who is signed in. */
export function pageRequest(
  { url, headers = {} }: WebViewArguments,
  pages: WebPages,
): PageRequest | undefined {
  const address = parse(url);
  if (address === undefined) return undefined;
  const isTrusted = address.protocol === 'https:' && isOnHost(address, pages.ownHosts);
  const sent = Object.entries(headers).filter(
    ([name]) => isTrusted || !/^(authorization|cookie)$/i.test(name),
  );
  return {
    uri: address.href,
    headers: Object.fromEntries(sent),
    forgetsCustomer: sent.length > 0 || beginsWithOneOf(address, pages.applications),
  };
}

/** Whether the page is shown as part of the app, without its address. */
export function isInternal(url: string, pages: WebPages): boolean {
  const address = parse(url);
  if (address === undefined) return false;
  return isOnHost(address, pages.ownHosts) || beginsWithOneOf(address, pages.familiarPages);
}

const beginsWithOneOf = ({ href }: URL, pages: readonly string[]) =>
  pages.some((start) => href.startsWith(start));

function parse(url: string): URL | undefined {
  const address = URL.canParse(url) ? new URL(url) : undefined;
  return address && /^https?:$/.test(address.protocol) ? address : undefined;
}
