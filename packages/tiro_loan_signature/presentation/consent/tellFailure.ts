import { hasLostConnection, type SarvoNavigator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

/** Nothing is lost: the customer can try again. */
export const tellFailure = (navigator: SarvoNavigator) =>
  showNotice(navigator, {
    ...(hasLostConnection()
      ? { title: L10nSarvoUi.seemsOffline, text: L10nSarvoUi.checkYourInternet }
      : { title: L10nSarvoUiComponents.somethingWentWrong, text: L10nSarvoUiComponents.itsUsTryAgain }),
    button: L10nTiroLoanSignature.okGotIt,
  });
