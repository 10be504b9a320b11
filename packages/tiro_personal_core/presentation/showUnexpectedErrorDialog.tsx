/*
 * Shows a one-button message over the current screen and waits until it is gone. The fixed error
 * texts go through the general function, which callers can also use with their own title and
 * button.
 */
import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton, showSarvoOverlay } from 'sarvo_ui';
import { L10nTiroPersonal } from '../l10n/L10nTiroPersonal.ts';

/** What was typed is still there: the customer can confirm it again. */
export function showUnexpectedErrorDialog(navigator: SarvoNavigator): Promise<void> {
  return showMessage(navigator, {
    title: L10nTiroPersonal.tiroPersonalProfileMenuUnexpectedError,
    button: L10nTiroPersonal.tiroPersonalProfileMenuTechnicalErrorTryAgain,
  });
}

interface Message {
  readonly title: string;
  readonly button: string;
}

/**
 * The button's close() is the way out offered here, since dismissible is false. What the overlay
 * resolves with is dropped.
 */
export async function showMessage(navigator: SarvoNavigator, { title, button }: Message): Promise<void> {
  await showSarvoOverlay(
    navigator,
    ({ close }) => <PrimaryButton text={button} onPressed={() => close()} />,
    {
      title,
      dismissible: false,
    },
  );
}
