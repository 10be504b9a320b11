import type { SarvoCore } from 'sarvo_core';
import { instantAt, longDate } from 'sarvo_shared_core';
import type { Begun } from '../../infrastructure/begun/Begun.ts';
import { EndFindersToken, type Words } from '../../infrastructure/begun/EndFinders.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';

const day = 24 * 60 * 60_000;

/** What an order was and how it ended, with the day where that is not today's news. */
export async function wordsFor(
  { di }: Pick<SarvoCore, 'di'>,
  begun: Begun,
  titleOfDone?: string,
): Promise<Words> {
  const { name, at } = begun;
  const ownWords = await di.getIfRegistered(EndFindersToken)?.of(begun)?.tell?.(begun);
  const { title, text } = ownWords ?? endOf(begun);
  const time = longDate(instantAt(at));
  const when = Date.now() - at > day && !text.includes(time) && time;
  return {
    title: (begun.end === 'done' && titleOfDone) || title,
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
