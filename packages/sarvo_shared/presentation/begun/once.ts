import { asListOf, asText } from 'kub_storage';
import { ok, type Result } from 'neverthrow';
import type { SarvoCore } from 'sarvo_core';
import { isUnanswered, type Unanswered } from 'sarvo_http';
import { instantAt, longDate, toLocal } from 'sarvo_shared_core';
import { showNotice, showQuestion } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { type Begun, type BegunEnd, BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';

interface Operation<A extends readonly unknown[], T, F> {
  /** Its repository calls the back-end by `attemptOnce`. */
  readonly send: (...values: A) => Promise<Result<T, F | Unanswered>>;
  /**
   * What the back-end says became of it, and nothing while it may still be on its way there. Left out where
   * the back-end can't be asked. Where it isn't known, the customer decides.
   */
  readonly ask?: (begun: Begun) => Promise<BegunEnd | undefined>;
  /**
   * In place of `ask`, where the back-end only lists what was done: the identifiers. One that was not there
   * before the request left is what came of it. Times would not tell that: the device's clock may be wrong.
   */
  readonly list?: () => Promise<readonly string[] | undefined>;
  /** Where one request does several things, each of which can only be done once: what `values` are about. */
  readonly parts?: (...values: A) => readonly string[];
}

/**
 * Makes sure that an operation happens once, whatever becomes of replies, tabs and restarts. Made as its screen
 * opens: what was done since then, in another tab perhaps, is not done again without a question.
 *
 * Gives the reply or the refusal. The reply has no value where it got lost and the back-end says that all was
 * done. Gives nothing where nobody knows yet, or it is not to be done again: the customer has been told.
 */
export function once<A extends readonly unknown[], T, F extends object>(
  { di, navigator }: Pick<SarvoCore, 'di' | 'navigator'>,
  operation: string,
  { send, ask, list, parts }: Operation<A, T, F>,
): (...values: A) => Promise<Result<T | undefined, F> | undefined> {
  const store = di.get(BegunStoreToken);
  let shownAt = Date.now();

  const isListed = async ({ details }: Begun) => {
    // Without the list of before, nobody can tell what is new.
    if (details.known === undefined) return false;
    const known = asListOf(asText)(details.known);
    return (await list?.())?.some((id) => !known.includes(id)) === true;
  };

  const endOf = async (begun: Begun) => {
    const isDone = begun.doneAt !== undefined || (await isListed(begun));
    const end = isDone ? 'done' : await ask?.(begun);
    if (end) await store.end(begun, end);
    return end;
  };

  const mayGoOn = async (earlier: Begun) => {
    const end = await endOf(earlier);
    if (end === 'notDone') return true;
    const time = longDate(toLocal(instantAt(earlier.at)));
    const isDropped = await showQuestion(navigator, {
      title: end ? texts.onceDoneTitle : texts.onceUnknownTitle,
      text: end ? texts.onceDoneText(time) : texts.onceUnknownText,
      button: texts.onceLeave,
      otherButton: texts.onceAgain,
      testID: '__onceQuestion__',
    });
    // They were told, and won't be asked about it for ever.
    if (isDropped === false && !end) await store.end(earlier, 'notDone');
    return isDropped === false;
  };

  return async (...values) => {
    let begun = await store.begin({ operation, parts: parts?.(...values), shownAt, mayGoOn });
    // Gives nothing where another tab has begun the same meanwhile.
    if (begun && list) begun = await store.learn(begun, { known: await list() });
    if (!begun) return undefined;
    const { mark } = begun;
    const reply = await send(...values);
    if (reply.isOk() || !isUnanswered(reply.error)) {
      await store.end(begun, reply.isOk() ? 'done' : 'notDone');
      shownAt = Date.now();
      return reply as Result<T, F>;
    }
    const end = await endOf(begun);
    if (end === 'done') {
      shownAt = Date.now();
      return ok(undefined);
    }
    if (end) {
      await showNotice(navigator, { title: L10nSarvoUi.updatedFailed, button: texts.onceLeave });
      return undefined;
    }
    // Whoever has signed in since knows nothing of it.
    if (await store.find((it) => it.mark === mark)) {
      await showNotice(navigator, {
        title: texts.onceUnknownTitle,
        text: texts.onceUnknownText,
        button: texts.onceLeave,
      });
    }
    return undefined;
  };
}
