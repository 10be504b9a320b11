import type { PageRequest } from './pageRequest.ts';

/** Where the page is, told whenever one has finished loading. */
export interface PageState {
  readonly url: string;
  readonly title: string;
  readonly canGoBack: boolean;
  readonly canGoForward: boolean;
}

export interface WebPageProps extends PageRequest {
  readonly ownHosts: readonly string[];
  readonly showNavigationBar: boolean;
  readonly onLoaded: (page: PageState) => void;
}
