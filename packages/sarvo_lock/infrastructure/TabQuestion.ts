import { randomUuid, tabTasks } from 'kub_platform';
import { filter, firstValueFrom, fromEvent, mergeMap, ReplaySubject, takeUntil, timer } from 'rxjs';
import { systemClock } from '../domain/Clock.ts';
import { Moment } from '../domain/Moment.ts';

/** For how long a start waits for other tabs. One that is asleep or has gone never answers. In milliseconds. */
const patience = 300;
/** Then what other tabs said may no longer be true. In milliseconds. */
const longestValidity = 10_000;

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
  readonly #asked = this.#ask();

  /** To what other tabs ask from now on. `tab` names a task that this one is at while it is open. */
  answer(tab: string, isInUse: () => boolean): void {
    this.#messages.subscribe(({ data }) => {
      if (data.question && isInUse()) this.#channel.postMessage({ answer: data.question, tab });
    });
  }

  async isInUseElsewhere(): Promise<boolean> {
    const isAlone = !(await tabTasks.ofOthers())?.length;
    if (isAlone) return false;
    // Over a poor network, a start takes long.
    const { tabsInUse } = this.#asked.at.elapsed > longestValidity ? this.#ask() : this.#asked;
    const isInUse = tabsInUse.pipe(
      takeUntil(timer(patience)),
      // It may have been closed since.
      mergeMap(async (tab) => (await tabTasks.ofOthers())?.includes(tab) === true),
      filter(Boolean),
    );
    return firstValueFrom(isInUse, { defaultValue: false });
  }

  #ask() {
    const question = randomUuid();
    const tabsInUse = new ReplaySubject<string>();
    this.#messages.subscribe(({ data }) => {
      if (data.answer === question && data.tab) tabsInUse.next(data.tab);
    });
    this.#channel.postMessage({ question });
    return { at: new Moment(systemClock), tabsInUse };
  }
}
