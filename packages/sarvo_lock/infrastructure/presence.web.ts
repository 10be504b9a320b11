import { tabTasks } from 'kub_platform';
import { fromEvent, Subject, throttleTime } from 'rxjs';
import type { Presence } from '../domain/Presence.ts';

/** What an open tab is at while it is in front. */
const inFront = 'in front';
/** When a tab was last in front before another one. */
const leftAt = 'tiro.lockLeftAt';

export function watchPresence(): Presence {
  let isOpen = false;
  let leave: (() => void) | undefined;
  const follow = () => {
    const isHere = isOpen && document.visibilityState === 'visible';
    if (isHere === (leave !== undefined)) return;
    if (leave) localStorage.setItem(leftAt, String(Date.now()));
    leave?.();
    leave = isHere ? tabTasks.begin(inFront) : undefined;
  };
  document.addEventListener('visibilitychange', follow);

  const channel = new BroadcastChannel('sarvo_lock_activity');
  const activity = new Subject<void>();
  activity.pipe(throttleTime(1000)).subscribe(() => channel.postMessage(null));

  const isInFrontElsewhere = async () => (await tabTasks.ofOthers())?.includes(inFront) === true;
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
