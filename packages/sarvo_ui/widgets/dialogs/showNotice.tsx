import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton } from '../buttons/PrimaryButton.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { showSarvoOverlay } from './showSarvoOverlay.tsx';

interface Notice {
  readonly title?: string | undefined;
  readonly text?: string | undefined;
  readonly button: string;
  /** Whether Back and a tap beside the dialog close it too. */
  readonly dismissible?: boolean;
  readonly testID?: string | undefined;
  readonly buttonTestID?: string | undefined;
}

/** Tells the customer something. Gives whether they closed it by its button. */
export async function showNotice(
  navigator: SarvoNavigator,
  { title, text, button, dismissible = true, testID, buttonTestID }: Notice,
): Promise<boolean> {
  const isConfirmed = await showSarvoOverlay<true>(
    navigator,
    ({ close }) => <PrimaryButton text={button} onPressed={() => close(true)} testID={buttonTestID} />,
    {
      dismissible,
      ...(title && { title }),
      ...(text && { body: <SarvoText.body2 textAlign="center">{text}</SarvoText.body2> }),
      ...(testID && { testID }),
    },
  );
  return isConfirmed === true;
}
