import type { SarvoCore } from 'sarvo_core';
import { type Question, showQuestion } from 'sarvo_ui';
import type { Begun } from '../../infrastructure/begun/Begun.ts';
import { BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';
import { tellByScreen } from './tellEnds.ts';
import { wordsFor } from './wordsFor.ts';

/**
 * The same was begun before, and the customer reads what became of it. Gives whether they leave it at that; nothing
 * where a link took the question away, or somebody else is signed in by now.
 */
export async function askToLeaveIt(
  core: Pick<SarvoCore, 'di' | 'navigator'>,
  earlier: Begun,
  ownWords: Partial<Pick<Question, 'title' | 'button' | 'otherButton'>> = {},
): Promise<boolean | undefined> {
  const leave = tellByScreen(core, earlier);
  const store = core.di.get(BegunStoreToken);
  const words = await wordsFor(core, earlier, true);
  const isTheirs = await store.find(({ mark }) => mark === earlier.mark);
  const isLeft =
    isTheirs &&
    (await showQuestion(core.navigator, {
      ...words,
      button: texts.onceLeave,
      otherButton: texts.onceAgain,
      testID: '__onceQuestion__',
      ...ownWords,
    }));
  // Whatever they chose. Who leaves it at that need not wait for the store.
  if (isLeft !== undefined) void store.read(earlier, earlier.end ?? 'unknown');
  leave();
  return isLeft;
}
