import { KubPlatform, tabTasks } from 'kub_platform';
import { Keyboard } from 'react-native';
import { debounceTime, filter, firstValueFrom, startWith } from 'rxjs';
import { inTurn, wait } from 'sarvo_bloc';
import type { SarvoCore, SarvoNavigator, ServiceLocator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { IAppLock } from '../../domain/IAppLock.ts';
import { type Begun, isOpen, longestAnswer } from '../../infrastructure/begun/Begun.ts';
import { BegunStoreToken, longestWait } from '../../infrastructure/begun/BegunStore.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';
import { findEnd } from './findEnd.ts';
import { closeKnown, showUntilKnown } from './showUntilKnown.ts';
import { whenRead } from './whenRead.ts';
import { wordsFor } from './wordsFor.ts';

type Core = Pick<SarvoCore, 'di' | 'navigator'>;

/** Screens of this app that tell how an order ended, or will. */
const tellers = new Set<Pick<Begun, 'mark'>>();

/** In milliseconds. Until then, a request may be on its way though its app was closed, or a tab be waiting for it. */
const longestWaits = { ofClosedApp: 10_000, ofUnknownTab: longestAnswer };

/** One notice at a time. */
const turns = new WeakMap<SarvoNavigator['stack'], ReturnType<typeof inTurn>>();

function turnsOf({ stack }: SarvoNavigator): ReturnType<typeof inTurn> {
  const turn = turns.get(stack) ?? inTurn();
  turns.set(stack, turn);
  return turn;
}

/**
 * Tells the customer how their orders ended whose screens can't tell it any more: because they are gone, or the app
 * was closed. Waits until the app is open, and a moment for who is typing.
 */
export function tellEnds(core: Core): Promise<void> {
  const { di } = core;
  const store = di.get(BegunStoreToken);
  // One of them may stand there, and the others wait for it.
  void closeKnown(async (mark) => {
    const begun = await store.find((it) => it.mark === mark);
    const end = begun && (await findEnd(di, begun));
    return !begun || (end !== undefined && end !== 'open');
  });
  return turnsOf(core.navigator)(async () => {
    const { unknown, isWaiting } = await askForEnds(di);
    /** What the customer has to hear of first. */
    const findNews = async () => {
      const { isTold } = await findTellers();
      const isNews = ({ name, mark, end, readAt }: Begun) =>
        name !== undefined && readAt === undefined && (end !== undefined || unknown.has(mark));
      return (await store.findAll((it) => isNews(it) && !isTold(it)))[0];
    };
    for (let known = await findNews(); known; known = await findNews()) {
      await whenQuiet(core);
      // Another customer may be here by now, or this one was told elsewhere.
      const begun = await findNews();
      if (begun?.mark !== known.mark || begun.end !== known.end) continue;
      // That nobody knows may have changed while the app was locked.
      if (begun.end || !(await findEnd(di, begun))) await tell(core, begun);
      else unknown.delete(begun.mark);
    }
    if (isWaiting) void wait(longestWaits.ofClosedApp).then(() => tellEnds(core));
  });
}

/** Who tells the customer, in this app or another browser tab. `mayWait`: for how long somebody else might. */
async function findTellers() {
  const others = await tabTasks.ofOthers();
  const marks = [...[...tellers].map(({ mark }) => mark), ...(others ?? [])];
  return {
    isTold: ({ mark }: Begun) => marks.includes(mark),
    mayWait: others ? longestWaits.ofClosedApp : longestWaits.ofUnknownTab,
  };
}

/** Asks the back-end about all that it may still say something of. */
async function askForEnds(di: ServiceLocator) {
  const store = di.get(BegunStoreToken);
  const { isTold, mayWait } = await findTellers();
  /** The marks of those of which the customer should know that nobody knows. */
  const unknown = new Set<string>();
  let isWaiting = false;
  const ask = async (begun: Begun) => {
    // The device's clock may have been ahead.
    const age = Math.abs(Date.now() - begun.at);
    // Who has read that nobody knows, or that it is being decided, learns the end as well.
    if (begun.readAt !== undefined && age > longestWait) return;
    if (!begun.end && !begun.isLost && age <= mayWait) isWaiting = true;
    else if (!(await store.takeBack(begun))) {
      const end = await findEnd(di, begun);
      if (!end) unknown.add(begun.mark);
      // Nobody will ever know.
      else if (end === 'open' && age > longestWait) await store.read(begun, 'unknown');
    }
  };
  await Promise.all((await store.findAll((it) => isOpen(it) && !isTold(it))).map(ask));
  return { unknown, isWaiting };
}

/** Whatever led away from the screen may open others yet, and one whose code is on its way may tell it. */
async function whenQuiet({ di, navigator: { stack } }: Core): Promise<void> {
  const settled = stack.changes.pipe(startWith(undefined), debounceTime(1000));
  await firstValueFrom(settled.pipe(filter(() => !stack.top?.isBlank)));
  for (let seconds = 0; seconds < 20 && isTyping(); seconds++) await wait(1000);
  await di.getIfRegistered(IAppLock)?.navigateSafe(() => {});
}

const isTyping = () =>
  KubPlatform.os === 'web'
    ? document.activeElement?.matches('input, textarea') === true
    : Keyboard.isVisible();

/** Where a link or the end of the session takes it away, it is told again. */
async function tell(core: Core, begun: Begun): Promise<void> {
  const store = core.di.get(BegunStoreToken);
  const words = await wordsFor(core, begun);
  // On a slow network they take a while, and the next customer is not to read them.
  if (!(await store.find(({ mark }) => mark === begun.mark))) return;
  const notice = { ...words, button: texts.onceLeave, dismissible: false, testID: '__orderEnd__' };
  const isRead = await (begun.end
    ? showNotice(core.navigator, notice)
    : showUntilKnown(core.navigator, begun, notice));
  if (isRead) await store.read(begun, begun.end ?? 'unknown');
}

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
  const reading = whenRead(core);
  const store = core.di.get(BegunStoreToken);
  const shown = await store.find(({ mark }) => mark === begun.mark);
  if (await reading) await store.read(begun, shown?.end ?? 'unknown');
  leave();
}
