/*
 * Tells the customer that the account has been disabled and offers one way on, to the main screen.
 * The button and the back action share one function, so both end in the same place.
 */
import { useBackGuard, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';

/** The account is gone; its owner can stay as a guest. */
export function DisableUserSuccessScreen() {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroPersonal);
  const goHome = () => void navigator.toMainScreen();
  // The guard starts the way home itself and then answers false, in place of the ordinary step
  // back.
  useBackGuard(() => {
    goHome();
    return false;
  });
  return (
    <InfoScreen
      testID="__userDisabledScreen__"
      appBarTitle={l10n.tiroPersonalDisableUserSuccessScreenTitle}
      image="star1"
      title={l10n.tiroPersonalDisableUserSuccessContentTitle}
      subtitle={l10n.tiroPersonalDisableUserSuccessContentSubtitle}
      primaryButtonText={l10n.tiroPersonalSignInV2GoToHomepage}
      primaryButtonKey="__goHomeButton__"
      onPrimaryButtonPressed={goHome}
    />
  );
}
