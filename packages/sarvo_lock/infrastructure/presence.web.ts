import { randomUuid } from 'kub_platform';
import { fromEvent, Subject, throttleTime } from 'rxjs';
import type { Presence } from '../domain/Presence.ts';

/** Begins the name of what each open tab holds while it is in front. The browser takes it from one that crashes. */
const inFront = 'sarvo_lock_in_front/';
/** When a tab was last in front before another one. */
const leftAt = 'tiro.lockLeftAt';

export function watchPresence(): Presence {
  const own = `${inFront}${randomUuid()}`;
  let isOpen = false;
  let leave: (() => void) | undefined;
  const follow = () => {
    const isHere = isOpen && document.visibilityState === 'visible';
    if (isHere === (leave !== undefined)) return;
    if (leave) {
      localStorage.setItem(leftAt, String(Date.now()));
      leave();
      leave = undefined;
      return;
    }
    const left = new Promise<void>((resolve) => {
      leave = resolve;
    });
    void navigator.locks.request(own, () => left);
  };
  document.addEventListener('visibilitychange', follow);

  const channel = new BroadcastChannel('sarvo_lock_activity');
  const activity = new Subject<void>();
  activity.pipe(throttleTime(1000)).subscribe(() => channel.postMessage(null));

  const isInFrontElsewhere = async () => {
    const { held = [] } = await navigator.locks.query();
    return held.some(({ name }) => name?.startsWith(inFront) && name !== own);
  };
  return {
    setOpen: (isNowOpen) => {
      isOpen = isNowOpen;
      follow();
    },
    onActivity: () => activity.next(),
    activityElsewhere: fromEvent(channel, 'message'),
    isInFrontElsewhere,
    // The tab before may not know yet that it has left.
    wasInFrontElsewhere: async () =>
      (await isInFrontElsewhere()) || Date.now() - Number(localStorage.getItem(leftAt)) < 1000,
  };
}
