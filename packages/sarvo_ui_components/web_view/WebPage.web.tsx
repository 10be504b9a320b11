import type { WebPageProps } from './WebPageProps.ts';

/** A page inside a page would be refused by most hosts; the browser has tabs. */
export function WebPage(_props: WebPageProps) {
  return null;
}
