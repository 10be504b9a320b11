import { KubPlatform } from 'kub_platform';
import { isOnHost } from 'sarvo_shared_core';

interface LoadRequest {
  readonly isTopFrame?: boolean;
}

/** It is not for a frame inside the page. Android asks about whole pages alone, and leaves out to say so. */
export const isForWholePage = ({ isTopFrame }: LoadRequest): boolean => isTopFrame !== false;

/**
 * Pages open in the web view; calls, mails and other apps, such as a bank's, take the customer to them.
 * So do pages that are not on these hosts, where hosts are given.
 */
export function staysInside(url: string, hosts?: readonly string[]): boolean {
  if (/^(about|data|blob):/i.test(url)) return true;
  if (/^https?:/i.test(url) && (hosts === undefined || isOnHost(new URL(url), hosts))) return true;
  void KubPlatform.launchUrl(url).catch(() => {});
  return false;
}
