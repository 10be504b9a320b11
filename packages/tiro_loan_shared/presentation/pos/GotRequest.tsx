/*
 * Tells the customer that the request has arrived. The one button goes to the main screen, and
 * nothing is handed back to a caller.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** The shop will call. */
export function GotRequest() {
  const l10n = useL10n(L10nTiroLoanShared);
  const navigator = useNavigator();
  return (
    <InfoScreen
      image="star5"
      title={l10n.weHaveGotYourRequest}
      primaryButtonText={l10n.goToHome}
      onPrimaryButtonPressed={() => void navigator.toMainScreen()}
      primaryButtonKey="__couponEmptyGoToHomePageButton__"
    />
  );
}
