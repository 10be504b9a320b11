import { type Declaration, element, oneOf } from 'dynamic_forms';
import { SelectionItemBase } from 'tiro_loan_shared/forms';

/** One of the answers that the back-end offers. What it stands for can be something that the app doesn't know. */
export interface Choice<T extends string> extends SelectionItemBase {
  readonly selectionItemType: T | undefined;
}

/** `texts`: the answers that there are, with the texts for those that come without one. */
export function choiceOf<T extends string>(name: string, texts: Readonly<Record<T, string | undefined>>) {
  return oneOf(name, Object.keys(texts) as T[]);
}

export const choiceElement = <T extends string>(typeKey: string, type: Declaration<T | undefined>) =>
  element(typeKey, { selectionItemType: type }, SelectionItemBase);
