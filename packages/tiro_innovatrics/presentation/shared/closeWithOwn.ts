import type { NavigatorEntry, SarvoNavigator } from 'sarvo_core';
import { Screens } from 'tiro_domain';

/** Closes a screen with the dialogs and lists that it opened. A lock screen above them stays. */
export function closeWithOwn({ stack }: SarvoNavigator, entry: NavigatorEntry): void {
  const above = stack.entries.slice(stack.entries.indexOf(entry) + 1);
  const isForeign = ({ isPage, content }: NavigatorEntry) =>
    isPage && content.routeArguments?.route.type !== Screens.AddressSearch.screen;
  const firstForeign = above.findIndex(isForeign);
  for (const own of above.slice(0, firstForeign < 0 ? above.length : firstForeign).toReversed())
    stack.pop(own);
  stack.pop(entry);
}
