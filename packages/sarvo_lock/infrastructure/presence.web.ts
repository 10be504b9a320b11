import { randomUuid, tabTasks } from 'kub_platform';
import {
  filter,
  firstValueFrom,
  fromEvent,
  mergeMap,
  ReplaySubject,
  Subject,
  takeUntil,
  throttleTime,
  timer,
} from 'rxjs';
import { systemClock } from '../domain/Clock.ts';
import { Moment } from '../domain/Moment.ts';
import type { Presence } from '../domain/Presence.ts';

/** What an open tab is at while it is in front. */
const inFront = 'in front';
/** When a tab was last in front before another one. */
const leftAt = 'tiro.lockLeftAt';
/** For how long a start waits for other tabs. One that is asleep or has gone never answers. In milliseconds. */
const patience = 300;
/** No start takes longer. What other tabs said before is no longer true. In milliseconds. */
const longestStart = 10_000;

type Message = {
  /** A tab that starts asks the others. */
  readonly question?: string;
  /** To that question: the customer uses this tab. */
  readonly answer?: string;
  readonly tab?: string;
};

export function watchPresence(): Presence {
  const tab = randomUuid();
  let isOpen = false;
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
    const hasLeft = leave;
    leave = isHere ? tabTasks.begin(inFront) : undefined;
    hasLeft?.();
    if (hasLeft) noteLeaving();
  };
  document.addEventListener('visibilitychange', follow);

  const channel = new BroadcastChannel('sarvo_lock_activity');
  const activity = new Subject<void>();
  activity.pipe(throttleTime(1000)).subscribe(() => channel.postMessage(null));

  const starts = new BroadcastChannel('sarvo_lock_start');
  const messages = fromEvent<MessageEvent<Message>>(starts, 'message');
  // At once: browsers give tabs behind others little time, least of all while a new one starts.
  const question = randomUuid();
  const askedAt = new Moment(systemClock);
  const tabsInUse = new ReplaySubject<string>();
  messages.subscribe(({ data }) => {
    if (data.answer === question && data.tab) tabsInUse.next(data.tab);
  });
  starts.postMessage({ question });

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
    answerNewTabs: (isInUse) => {
      messages.subscribe(({ data }) => {
        if (data.question && isOpen && isInUse()) starts.postMessage({ answer: data.question, tab });
      });
    },
    isInUseElsewhere: async () => {
      if (askedAt.elapsed > longestStart) return false;
      const isInUse = tabsInUse.pipe(
        // It may have been closed since.
        mergeMap(async (it) => (await tabTasks.ofOthers())?.includes(it) === true),
        filter(Boolean),
        takeUntil(timer(patience)),
      );
      return firstValueFrom(isInUse, { defaultValue: false });
    },
  };
}
