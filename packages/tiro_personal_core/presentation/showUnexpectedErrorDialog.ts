import type { SarvoNavigator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { L10nTiroPersonal } from '../l10n/L10nTiroPersonal.ts';

/** What was typed is still there: the customer can confirm it again. */
export async function showUnexpectedErrorDialog(navigator: SarvoNavigator): Promise<void> {
  await showNotice(navigator, {
    title: L10nTiroPersonal.tiroPersonalProfileMenuUnexpectedError,
    button: L10nTiroPersonal.tiroPersonalProfileMenuTechnicalErrorTryAgain,
    dismissible: false,
  });
}
