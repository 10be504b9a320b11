import { KubPlatform } from 'kub_platform';

/** Pages open in the web view; calls, mails and other apps, such as a bank's, take the customer to them. */
export function staysInside(url: string): boolean {
  if (/^(https?|about|data|blob):/i.test(url)) return true;
  void KubPlatform.launchUrl(url).catch(() => {});
  return false;
}
