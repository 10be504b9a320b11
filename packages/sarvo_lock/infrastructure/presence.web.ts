import { randomUuid, tabTasks } from 'kub_platform';
import { fromEvent, Subject, throttleTime } from 'rxjs';
import type { Presence } from '../domain/Presence.ts';
import { inFront, TabQuestion } from './TabQuestion.ts';

/** When a tab was last in front before another one. */
const leftAt = 'tiro.lockLeftAt';

export function watchPresence(): Presence {
  const tab = randomUuid();
  let isOpen = false;
  let wasInFront = false;
  let close: (() => void) | undefined;
  let leave: (() => void) | undefined;
  let ownLeftAt = '';
  const noteLeaving = () => {
    ownLeftAt = String(Date.now());
    try {
      localStorage.setItem(leftAt, ownLeftAt);
    } catch {
      // The device is full: at worst, the customer is asked who they are.
    }
  };
  const follow = () => {
    const isHere = isOpen && document.visibilityState === 'visible';
    if (isHere === (leave !== undefined)) return;
    wasInFront = true;
    const hasLeft = leave;
    leave = isHere ? tabTasks.begin(inFront) : undefined;
    hasLeft?.();
    if (hasLeft) noteLeaving();
  };
  document.addEventListener('visibilitychange', follow);

  const channel = new BroadcastChannel('sarvo_lock_activity');
  const activity = new Subject<void>();
  activity.pipe(throttleTime(1000)).subscribe(() => channel.postMessage(null));

  const question = new TabQuestion();
  const isInFrontElsewhere = async () => (await tabTasks.ofOthers())?.includes(inFront) === true;
  return {
    startsBehind: document.visibilityState === 'hidden',
    setOpen: (isNowOpen) => {
      isOpen = isNowOpen;
      if (!isOpen) close?.();
      close = isOpen ? (close ?? tabTasks.begin(tab)) : undefined;
      follow();
    },
    onActivity: () => activity.next(),
    activityElsewhere: fromEvent(channel, 'message'),
    isInFrontElsewhere,
    // The tab before may not know yet that it has left.
    wasInFrontElsewhere: async () => {
      if (await isInFrontElsewhere()) return true;
      const stored = localStorage.getItem(leftAt);
      const elapsed = Date.now() - Number(stored);
      return stored !== ownLeftAt && elapsed >= 0 && elapsed < 1000;
    },
    answerNewTabs: (isInUse) => question.answer(tab, () => isOpen && wasInFront && isInUse()),
    isInUseElsewhere: () => question.isInUseElsewhere(),
  };
}
