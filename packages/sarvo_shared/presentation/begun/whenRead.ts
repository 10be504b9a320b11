import { AppState } from 'react-native';
import { doubleTapMilliseconds, type SarvoCore } from 'sarvo_core';
import { IAppLock } from '../../domain/IAppLock.ts';
import { watchLifecycle } from '../lifecycle.ts';

/** In milliseconds. Enough for a title and a sentence. */
const timeToRead = 3000;

/**
 * Whether the customer reads what stands before them now, or comes in its place at once: a result, a notice. It was
 * read once it stood there for some seconds, with the app in front and unlocked, or the customer went on from it. It
 * was not where a link, a message or the end of the session took it away before.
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
    let timer: ReturnType<typeof setTimeout> | undefined;

    /** Counts from when it can be seen: a slow phone may take long to draw it. */
    const show = (entry: typeof shown) => {
      shown = entry;
      since = Number.POSITIVE_INFINITY;
      setTimeout(() => {
        since = Date.now();
      });
      restart();
    };
    const end = (isRead: boolean) => {
      clearTimeout(timer);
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
        // No customer is as quick: this is how the screen tells it.
        show(top);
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
