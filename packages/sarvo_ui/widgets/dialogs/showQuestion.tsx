import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton } from '../buttons/PrimaryButton.tsx';
import { TertiaryButton } from '../buttons/TertiaryButton.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { showSarvoOverlay } from './showSarvoOverlay.tsx';

export interface Question {
  readonly title?: string | undefined;
  readonly text?: string | undefined;
  readonly button: string;
  /** Stands below, and catches the eye less. */
  readonly otherButton?: string | undefined;
  /** Whether Back and a tap beside the dialog close it too. */
  readonly dismissible?: boolean;
  readonly testID?: string | undefined;
  readonly buttonTestID?: string | undefined;
  readonly otherButtonTestID?: string | undefined;
}

/** Gives whether the customer chose `button` rather than `otherButton`, and nothing where they chose neither. */
export function showQuestion(navigator: SarvoNavigator, question: Question): Promise<boolean | undefined> {
  const { title, text, button, otherButton, dismissible = true, testID } = question;
  return showSarvoOverlay<boolean>(
    navigator,
    ({ close }) => (
      <PrimaryButton text={button} onPressed={() => close(true)} testID={question.buttonTestID} />
    ),
    {
      dismissible,
      ...(title && { title }),
      ...(text && { body: <SarvoText.body2 textAlign="center">{text}</SarvoText.body2> }),
      ...(testID && { testID }),
      ...(otherButton && {
        tertiaryButtonBuilder: ({ close }) => (
          <TertiaryButton
            text={otherButton}
            onPressed={() => close(false)}
            testID={question.otherButtonTestID}
          />
        ),
      }),
    },
  );
}
