import { BrowserPage } from './BrowserPage.tsx';
import type { WebPageProps } from './WebPageProps.ts';

/** A page inside a page would be refused by most hosts; the browser has tabs. */
export function WebPage({ uri }: WebPageProps) {
  return <BrowserPage uri={uri} />;
}
