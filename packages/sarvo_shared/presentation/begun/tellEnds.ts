import { KubPlatform, tabTasks } from 'kub_platform';
import { Keyboard } from 'react-native';
import { debounceTime, filter, firstValueFrom, startWith } from 'rxjs';
import { inTurn, wait } from 'sarvo_bloc';
import type { SarvoCore, SarvoNavigator } from 'sarvo_core';
import { instantAt, Logger, longDate } from 'sarvo_shared_core';
import { showNotice } from 'sarvo_ui';
import { IAppLock } from '../../domain/IAppLock.ts';
import {
  type Begun,
  BegunStoreToken,
  isOpen,
  isUnopened,
  longestWait,
} from '../../infrastructure/begun/BegunStore.ts';
import { type EndFinders, EndFindersToken } from '../../infrastructure/begun/EndFinders.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';
import { whenRead } from './whenRead.ts';

type Core = Pick<SarvoCore, 'di' | 'navigator'>;

/** Screens of this app that tell how an order ended, or will. */
const tellers = new Set<Pick<Begun, 'mark'>>();

/** In milliseconds. Until then, a request may be on its way though its app was closed, or a tab be waiting for it. */
const longestAnswer = { ofClosedApp: 10_000, ofUnknownTab: 3 * 60_000 };

interface Others {
  readonly finders: EndFinders | undefined;
  /** The marks of what other browser tabs tell. */
  readonly telling: readonly string[] | undefined;
}

/** When the customer should be told of it. Nothing where they know, or somebody else tells them. */
function whenToTell(begun: Begun, { finders, telling }: Others): 'now' | 'later' | undefined {
  const { name, mark, end, readAt, at, details } = begun;
  const isTold = telling?.includes(mark) || [...tellers].some((it) => it.mark === mark);
  const findEnd = finders?.of(begun);
  if (isTold || (name === undefined && !findEnd)) return undefined;
  const age = Date.now() - at;
  // Who has read that nobody knows, or that it is being decided, learns the end as well.
  const isUndecided = end === 'pending' && findEnd !== undefined && age < longestWait;
  if (end !== undefined) return readAt === undefined || isUndecided ? 'now' : undefined;
  const isAwaited = findEnd ? name === undefined || age < longestWait : readAt === undefined;
  if (!isAwaited) return undefined;
  const isOver = age > (telling ? longestAnswer.ofClosedApp : longestAnswer.ofUnknownTab);
  return isOver || details.isLost === true ? 'now' : 'later';
}

/** One notice at a time. */
const turns = new WeakMap<SarvoNavigator, ReturnType<typeof inTurn>>();

function turnsOf(navigator: SarvoNavigator): ReturnType<typeof inTurn> {
  const turn = turns.get(navigator) ?? inTurn();
  turns.set(navigator, turn);
  return turn;
}

/**
 * Tells the customer how their orders ended whose screens can't tell it any more: because they are gone, or the app
 * was closed. Waits until the app is open, and a moment for who is typing.
 */
export const tellEnds = ({ di, navigator }: Core): Promise<void> =>
  turnsOf(navigator)(async () => {
    const store = di.get(BegunStoreToken);
    const finders = di.getIfRegistered(EndFindersToken);
    /** Of which the back-end can't say anything yet. */
    const asked = new Set<string>();
    const find = async (when: 'now' | 'later' = 'now') => {
      const others = { finders, telling: await tabTasks.ofOthers() };
      return store.find((it) => !asked.has(it.mark) && whenToTell(it, others) === when);
    };
    for (let known = await find(); known; known = await find()) {
      if (isUnopened(known)) {
        await store.forget(known);
        continue;
      }
      const findEnd = isOpen(known) ? finders?.of(known) : undefined;
      if (findEnd) {
        asked.add(known.mark);
        const found = await findEnd(known).catch((error: unknown) => {
          // Its code may not load without a network. The others are told all the same.
          di.getIfRegistered(Logger)?.e('Nobody could ask how an order ended', error);
          return undefined;
        });
        const end = (found === 'unknown' ? undefined : found) ?? known.end ?? found;
        const isRead = known.readAt !== undefined && end === (known.end ?? 'unknown');
        if (!end || isRead) continue;
        if (end !== 'unknown') await store.end(known, end);
        asked.delete(known.mark);
      }
      // Whatever led away from the screen may open others yet, and one whose code is on its way may tell it.
      const { stack } = navigator;
      const settled = stack.changes.pipe(startWith(undefined), debounceTime(1000));
      await firstValueFrom(settled.pipe(filter(() => !stack.top?.isBlank)));
      await whenNobodyTypes();
      await di.getIfRegistered(IAppLock)?.navigateSafe(() => {});
      // Another customer may be here by now, this one was told elsewhere, or another order comes first.
      const begun = await find();
      if (!begun || begun.mark !== known.mark) continue;
      const words = (await finders?.tell(begun)) ?? endOf(begun);
      const notice = { ...words, button: texts.onceLeave, dismissible: false, testID: '__orderEnd__' };
      // Where a link or the end of the session takes it away, it comes back.
      if (await showNotice(navigator, notice)) await store.read(begun);
    }
    if (await find('later')) void wait(longestAnswer.ofClosedApp).then(() => tellEnds({ di, navigator }));
  });

/** A screen will tell how it ended. Once it can't any more, which the answer is called for, the customer is told. */
export function tellByScreen(core: Core, { mark }: Pick<Begun, 'mark'>): () => void {
  const teller = { mark };
  tellers.add(teller);
  const endTask = tabTasks.begin(mark);
  return () => {
    endTask();
    if (tellers.delete(teller)) void tellEnds(core);
  };
}

/** To be called as a screen shows how it ended. Where the customer can't read it there, they are told. */
export async function followReading(core: Core, begun: Pick<Begun, 'mark'>): Promise<void> {
  const leave = tellByScreen(core, begun);
  if (await whenRead(core)) await core.di.get(BegunStoreToken).read(begun);
  leave();
}

/** How it ended, and what it was. */
export function endOf({ name, at, end, mayRepeat }: Begun) {
  const time = longDate(instantAt(at));
  const [title, text] = {
    done: [texts.onceCarriedOutTitle, texts.onceDoneText(time)] as const,
    notDone: [texts.onceRefusedTitle, texts.onceRefusedText(time)] as const,
    pending: [texts.oncePendingTitle, texts.oncePendingText(time)] as const,
    unknown: [texts.onceUnknownTitle, mayRepeat ? texts.onceRepeatText : texts.onceUnknownText] as const,
  }[end ?? 'unknown'];
  return { title, text: name ? `${name}\n\n${text}` : text };
}

async function whenNobodyTypes(): Promise<void> {
  for (let seconds = 0; seconds < 20 && isTyping(); seconds++) await wait(1000);
}

const isTyping = () =>
  KubPlatform.os === 'web'
    ? document.activeElement?.matches('input, textarea') === true
    : Keyboard.isVisible();
