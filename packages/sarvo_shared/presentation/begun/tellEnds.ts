import { KubPlatform } from 'kub_platform';
import { Keyboard } from 'react-native';
import { debounceTime, firstValueFrom, startWith } from 'rxjs';
import { inTurn, wait } from 'sarvo_bloc';
import type { SarvoCore } from 'sarvo_core';
import { instantAt, longDate, toLocal } from 'sarvo_shared_core';
import { showNotice } from 'sarvo_ui';
import { IAppLock } from '../../domain/IAppLock.ts';
import { type Begun, BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';

/** The marks of orders that a screen of this app tells the end of, or will. */
export const toldByScreen = new Set<string>();

/** In milliseconds. Until then, another browser tab may be waiting for the answer. */
const longestAnswer = KubPlatform.os === 'web' ? 3 * 60_000 : 10_000;

const isUntold = ({ name, mark, end, readAt, at, details }: Begun) =>
  name !== undefined &&
  readAt === undefined &&
  !toldByScreen.has(mark) &&
  (end !== undefined || details.isLost === true || at < Date.now() - longestAnswer);

const next = inTurn();

/**
 * Tells the customer how their orders ended whose screens can't tell it any more: because they are gone, or the app
 * was closed. Waits until the app is open, and a moment for who is typing.
 */
export const tellEnds = ({ di, navigator }: Pick<SarvoCore, 'di' | 'navigator'>): Promise<void> =>
  next(async () => {
    const store = di.get(BegunStoreToken);
    while (await store.find(isUntold)) {
      // Whatever led away from the screen may open others yet.
      await firstValueFrom(navigator.stack.changes.pipe(startWith(undefined), debounceTime(1000)));
      await whenNobodyTypes();
      await di.getIfRegistered(IAppLock)?.navigateSafe(() => {});
      // Another customer may be here by now, or this one was told elsewhere.
      const begun = await store.find(isUntold);
      if (!begun) return;
      const notice = { ...endOf(begun), button: texts.onceLeave, dismissible: false, testID: '__orderEnd__' };
      // Where a link or the end of the session takes it away, it comes back.
      if (await showNotice(navigator, notice)) await store.read(begun);
    }
  });

/** How it ended, and what it was. */
export function endOf({ name, at, end }: Begun) {
  const time = longDate(toLocal(instantAt(at)));
  const [title, text] = {
    done: [texts.onceCarriedOutTitle, texts.onceDoneText(time)] as const,
    notDone: [texts.onceRefusedTitle, texts.onceRefusedText(time)] as const,
    unknown: [texts.onceUnknownTitle, texts.onceUnknownText] as const,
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
