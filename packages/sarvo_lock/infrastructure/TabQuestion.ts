import { randomUuid, tabTasks } from 'kub_platform';
import {
  filter,
  firstValueFrom,
  fromEvent,
  interval,
  mergeMap,
  ReplaySubject,
  type Subscription,
  take,
  takeUntil,
  timer,
} from 'rxjs';
import { systemClock } from '../domain/Clock.ts';
import { Moment } from '../domain/Moment.ts';

/** For how long a start waits for other tabs. One that is asleep or has gone never answers. In milliseconds. */
const patience = 300;
/** One that is in front is awake, though it may be busy, as right after a sign-in. */
const patienceWithFront = 3000;
/** What an open tab is at while it is in front. */
export const inFront = 'in front';
/** Then what other tabs said may no longer be true. In milliseconds. */
const longestValidity = 10_000;
/** Between two questions, in milliseconds. */
const pause = 3000;
/** Guests are never locked out, and nobody waits for an answer then. */
const mostQuestions = 20;

type Message = {
  readonly question?: string;
  /** To that question: the customer uses this tab. */
  readonly answer?: string;
  readonly tab?: string;
};

/**
 * A browser tab that starts asks the others whether the customer uses one of them. It asks at once: browsers give tabs
 * behind others little time, least of all while a new one starts.
 */
export class TabQuestion {
  readonly #channel = new BroadcastChannel('sarvo_lock_start');
  readonly #messages = fromEvent<MessageEvent<Message>>(this.#channel, 'message');
  readonly #question = randomUuid();
  readonly #answers = new ReplaySubject<{ readonly tab: string; readonly at: Moment }>();
  readonly #asking: Subscription;

  constructor() {
    this.#messages.subscribe(({ data }) => {
      if (data.answer === this.#question && data.tab)
        this.#answers.next({ tab: data.tab, at: new Moment(systemClock) });
    });
    // Over a poor network, and on a busy phone, a start takes long, and so does an answer.
    this.#ask();
    this.#asking = interval(pause)
      .pipe(take(mostQuestions))
      .subscribe(() => this.#ask());
  }

  /** To what other tabs ask from now on. `tab` names a task that this one is at while it is open. */
  answer(tab: string, isInUse: () => boolean): void {
    this.#messages.subscribe(({ data }) => {
      if (data.question && isInUse()) this.#channel.postMessage({ answer: data.question, tab });
    });
  }

  async isInUseElsewhere(): Promise<boolean> {
    const others = (await tabTasks.ofOthers()) ?? [];
    this.#asking.unsubscribe();
    if (others.length === 0) return false;
    this.#ask();
    const isInUse = this.#answers.pipe(
      takeUntil(timer(others.includes(inFront) ? patienceWithFront : patience)),
      filter(({ at }) => at.elapsed <= longestValidity),
      // It may have been closed since.
      mergeMap(async ({ tab }) => (await tabTasks.ofOthers())?.includes(tab) === true),
      filter(Boolean),
    );
    return firstValueFrom(isInUse, { defaultValue: false });
  }

  #ask(): void {
    this.#channel.postMessage({ question: this.#question });
  }
}
