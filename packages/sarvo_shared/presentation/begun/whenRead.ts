import { AppState } from 'react-native';
import type { Subscription } from 'rxjs';
import { doubleTapMilliseconds, type SarvoCore } from 'sarvo_core';
import { IAppLock } from '../../domain/IAppLock.ts';
import { watchLifecycle } from '../lifecycle.ts';

/** In milliseconds. Enough for a title and a sentence. */
const timeToRead = 3000;

/**
 * Whether the customer reads what stands before them now, or comes in its place at once: a result, a notice. It was
 * read once it stood there for some seconds, with the app in front and unlocked, or the customer went on from it. It
 * was not where a link, a message or the end of the session took it away before, nor where it came just as the customer
 * went back from what was there until then.
 */
export function whenRead({
  di,
  navigator: { stack },
}: Pick<SarvoCore, 'di' | 'navigator'>): Promise<boolean> {
  const lock = di.getIfRegistered(IAppLock);
  return new Promise((resolve) => {
    let shown = stack.top;
    let since = Number.POSITIVE_INFINITY;
    let isLedAway = false;
    let hasTurnedBack = false;
    let backs: Subscription | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    /** Counts from when it can be seen: a slow phone may take long to draw it. */
    const show = (entry: typeof shown) => {
      shown = entry;
      since = Number.POSITIVE_INFINITY;
      backs?.unsubscribe();
      backs = entry?.backs.subscribe(() => {
        hasTurnedBack = true;
      });
      setTimeout(() => {
        since = Date.now();
      });
      restart();
    };
    const end = (isRead: boolean) => {
      clearTimeout(timer);
      backs?.unsubscribe();
      for (const stop of watches) stop();
      resolve(isRead);
    };
    const restart = () => {
      clearTimeout(timer);
      const isSeen =
        stack.top === shown &&
        !shown?.isBlank &&
        !lock?.state.locked &&
        AppState.currentState !== 'background';
      if (isSeen) timer = setTimeout(() => end(true), timeToRead);
    };
    const onChange = () => {
      const { top } = stack;
      // What the lock screen covers is seen once it has gone.
      if (top === shown || lock?.state.locked) return restart();
      const isThere = shown !== undefined && stack.entries.includes(shown);
      if (!isLedAway && Date.now() - since < doubleTapMilliseconds) {
        // No customer reads as quickly: unless they turned back, this is how the screen tells it.
        if (hasTurnedBack) end(false);
        else show(top);
      } else if (!isThere || (!isLedAway && top?.isPage)) {
        end(!isLedAway && !shown?.isBlank);
      } else {
        clearTimeout(timer);
      }
    };
    const subscriptions = [
      stack.changes.subscribe(onChange),
      stack.interruptions.subscribe(() => {
        isLedAway = true;
      }),
      lock?.transitions?.subscribe(onChange),
    ];
    const watches = [
      ...subscriptions.map((it) => () => it?.unsubscribe()),
      watchLifecycle({ onResumed: restart, onInactive: () => clearTimeout(timer) }),
    ];
    show(shown);
  });
}
