/** Where the page is, told whenever one has finished loading. */
export interface PageState {
  readonly url: string;
  readonly title: string;
  readonly canGoBack: boolean;
  readonly canGoForward: boolean;
}

export interface WebPageProps {
  readonly uri: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly forgetsCustomer?: boolean | undefined;
  readonly ownHosts: readonly string[];
  readonly showNavigationBar: boolean;
  readonly onLoaded: (page: PageState) => void;
}
