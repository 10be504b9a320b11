import { useEffect, useState } from 'react';
import { isEqual } from 'sarvo_bloc';
import { openAbove, type SarvoNavigator, useEntry, useNavigator } from 'sarvo_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { type Question, showQuestion } from './showQuestion.tsx';

/**
 * While a page has something that was typed or chosen and is not saved, the customer's own Back asks whether it may go,
 * and so does `mayLeaveAll`. What the app does by itself asks nothing: saving, or the end of a session.
 */
export function useUnsaved(isUnsaved: boolean): void {
  const navigator = useNavigator();
  const opener = useEntry();
  useEffect(() => {
    if (!isUnsaved) return;
    const { entry, close } = opener;
    const ask = async () => {
      const mayGo = await openAbove(navigator, opener, () => askToLose(navigator));
      if (mayGo && entry.mayLeave(true)) close();
    };
    const release = entry.holdInput(() => void ask());
    navigator.stack.touch();
    return () => {
      release();
      navigator.stack.touch();
    };
  }, [navigator, opener, isUnsaved]);
}

/** Whether that is no longer what stood there when the page opened. */
export function useIsChanged(input: unknown): boolean {
  const [first] = useState(input);
  return !isEqual(input, first);
}

/** For whatever closes all that is open because the customer wants to be elsewhere, such as a link. */
export async function mayLeaveAll(navigator: SarvoNavigator): Promise<boolean> {
  return !navigator.stack.hasInput || askToLose(navigator);
}

const askToLose = (navigator: SarvoNavigator) =>
  askToLeave(navigator, { title: L10nSarvoUi.leavePage, text: L10nSarvoUi.inputIsLost });

export async function askToLeave(
  navigator: SarvoNavigator,
  question: Pick<Question, 'title' | 'text'>,
): Promise<boolean> {
  const { stay: button, leave: otherButton } = L10nSarvoUi;
  return (await showQuestion(navigator, { ...question, button, otherButton })) === false;
}
