import type { ScreenArguments } from 'sarvo_core';

export interface WebViewArguments extends ScreenArguments {
  /** Shown until the page tells its own. */
  readonly title?: string | undefined;
  readonly url: string;
  /** Buttons to go back and forward and to reload; there unless switched off. */
  readonly showNavigationBar?: boolean;
  /** A menu to share the page, copy its address or open it in the browser. */
  readonly showMenu?: boolean;
  /** Sent with the first request only. A page that gets any forgets its customer. */
  readonly headers?: Readonly<Record<string, string>> | undefined;
}
