import type { SarvoNavigator } from './SarvoNavigator.ts';

/** Phones have no browser history. */
export function followBrowserHistory(_navigator: SarvoNavigator): () => void {
  return () => {};
}
