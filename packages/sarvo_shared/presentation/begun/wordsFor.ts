import type { SarvoCore } from 'sarvo_core';
import { instantAt, longDate } from 'sarvo_shared_core';
import type { Begun } from '../../infrastructure/begun/Begun.ts';
import { EndFindersToken, type Words } from '../../infrastructure/begun/EndFinders.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';

const day = 24 * 60 * 60_000;

/**
 * What an order was and how it ended, with the day where that is not today's news. Who orders the same again must
 * not take it for the end of that.
 */
export async function wordsFor({ di }: Pick<SarvoCore, 'di'>, begun: Begun, isAgain = false): Promise<Words> {
  const { name, at, end } = begun;
  const finder = di.getIfRegistered(EndFindersToken)?.of(begun);
  // Their code may not load without a network.
  const ownWords = await finder?.tell?.(begun).catch(() => undefined);
  const { title, text } = ownWords ?? endOf(begun);
  const time = longDate(instantAt(at));
  const when = Date.now() - at > day && !text.includes(time) && time;
  // What has words of its own may have been taken only, and have yet to be paid.
  const earlier = ownWords ? texts.onceSentTitle : texts.onceDoneTitle;
  return {
    title: isAgain && end === 'done' ? earlier : title,
    text: [[name, when].filter(Boolean).join('\n'), text].filter(Boolean).join('\n\n'),
  };
}

function endOf({ at, end, mayRepeat }: Begun): Words {
  const time = longDate(instantAt(at));
  const [title, text] = {
    done: [texts.onceCarriedOutTitle, texts.onceDoneText(time)] as const,
    notDone: [texts.onceRefusedTitle, texts.onceRefusedText(time)] as const,
    pending: [texts.oncePendingTitle, texts.oncePendingText(time)] as const,
    unknown: [texts.onceUnknownTitle, mayRepeat ? texts.onceRepeatText : texts.onceUnknownText] as const,
  }[end ?? 'unknown'];
  return { title, text };
}
