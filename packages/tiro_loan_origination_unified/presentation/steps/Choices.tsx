/*
 * Turns the choices of the back-end into the plain items that `PictureChoices` draws, and also
 * puts a chosen answer into words. Both ways go through `labelOf`, so an answer reads the same on
 * its picture and in words. The selection is held by the caller, which gets each tapped type
 * through `onSelected`.
 */
import { useL10n } from 'sarvo_l10n';
import type { Choice } from '../../domain/profile/choice.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { StepText } from './LoanStep.ts';
import { PictureChoices } from './PictureChoices.tsx';

/** The texts of a kind of answers, for those that come without one. */
type Texts<T extends string> = Readonly<Record<T, StepText | undefined>>;

interface ChoicesProps<T extends string> {
  readonly prompt: string;
  readonly choices: readonly Choice<T>[];
  readonly texts: Texts<T>;
  readonly selected: T | undefined;
  /** What is wrong with the answer. */
  readonly error: string;
  readonly onSelected: (type: T) => void;
}

/** The answers that the back-end offers, as pictures. */
export function Choices<T extends string>(props: ChoicesProps<T>) {
  const { prompt, choices, texts, selected, error, onSelected } = props;
  useL10n(L10nTiroLoanOriginationUnified);
  return (
    <PictureChoices
      prompt={prompt}
      error={error}
      choices={choices.map((choice) => {
        const { id, imageUrl, selectionItemType: type } = choice;
        // A choice without a type is still drawn, but a tap on it reports nothing. The check for
        // `undefined` also keeps it from looking selected while `selected` is `undefined` too.
        return {
          name: id ?? type,
          label: labelOf(choice, texts),
          imageUrl,
          isSelected: type !== undefined && type === selected,
          onTap: () => {
            if (type !== undefined) onSelected(type);
          },
        };
      })}
    />
  );
}

/**
 * With `||`, an empty text from the back-end also falls through to the app's own text, which `??`
 * would not do.
 */
const labelOf = <T extends string>(choice: Choice<T>, texts: Texts<T>) =>
  choice.text?.asLocalizedString() || textOf(choice.selectionItemType, texts);

function textOf<T extends string>(type: T | undefined, texts: Texts<T>): string {
  const key = type && texts[type];
  return key ? L10nTiroLoanOriginationUnified[key] : '';
}

/** The chosen answer in words. */
export function selectedText<T extends string>(
  choices: readonly Choice<T>[],
  selected: T | undefined,
  texts: Texts<T>,
): string {
  // A selected type that is no longer among the choices still gets its words from `texts`, or an
  // empty string if there are none.
  const choice = selected && choices.find(({ selectionItemType }) => selectionItemType === selected);
  return choice ? labelOf(choice, texts) : textOf(selected, texts);
}
