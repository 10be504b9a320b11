import { filter, firstValueFrom, map, startWith } from 'rxjs';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import type { SarvoNavigator } from './SarvoNavigator.ts';

/**
 * Waits until nothing stands above the screen, so that what it opens on its own never covers what the customer
 * is looking at. Gives whether the screen is still there.
 */
export function whenOnTop({ stack }: SarvoNavigator, entry: NavigatorEntry): Promise<boolean> {
  return firstValueFrom(
    stack.changes.pipe(
      startWith(undefined),
      filter(() => stack.top === entry || !stack.entries.includes(entry)),
      map(() => stack.top === entry),
    ),
  );
}
