/*
 * Asks a question in an overlay with one to three buttons and resolves to the name of the one
 * pressed. K ties the result to the names given, so callers can compare it with type checking.
 */
import type { EntryHandle, SarvoNavigator } from 'sarvo_core';
import { PrimaryButton, SecondaryButton, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';

type Button<K extends string> = readonly [name: K, text: string, testID: string];

interface Question<K extends string> {
  readonly title: string;
  readonly testID: string;
  readonly primary: Button<K>;
  readonly secondary?: Button<K>;
  readonly tertiary?: Button<K>;
  readonly dismissible?: boolean;
}

/** Gives the name of the button that the customer pressed, or none when they dismissed the question. */
export function choose<K extends string>(
  navigator: SarvoNavigator,
  { title, testID, primary, secondary, tertiary, dismissible }: Question<K>,
): Promise<K | undefined> {
  // Takes the button first and the dialog later, because the overlay calls the builder with its
  // handle. Optional buttons are checked before they get here, as undefined could not be taken
  // apart.
  const draw =
    (Look: typeof PrimaryButton, [name, text, buttonTestID]: Button<K>) =>
    (dialog: EntryHandle) => <Look text={text} testID={buttonTestID} onPressed={() => dialog.close(name)} />;
  return showSarvoOverlay<K>(navigator, draw(PrimaryButton, primary), {
    title,
    testID,
    dismissible,
    secondaryButtonBuilder: secondary && draw(SecondaryButton, secondary),
    tertiaryButtonBuilder: tertiary && draw(TertiaryButton, tertiary),
  });
}
