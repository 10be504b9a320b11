/*
 * Shows that the password has been reset and offers one button, which leads out of the journey.
 * The screen keeps no state and takes no props; its texts come from the localisation and the way
 * out from the shared navigation helper.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onSupportiveProcessFinished } from '../../navigation/journeyEnds.ts';
import { MascotWave } from '../widgets/Mascot.tsx';

/** Ends a change of the password. */
export function PinPassSetSuccessScreen() {
  const core = useSarvoCore();
  const { track } = useTracking(authEvents);
  const l10n = useL10n(L10nTiroAuth);
  return (
    <InfoScreen
      testID="__PinPassSetSuccessScreen__"
      appBarTitle={l10n.pinPassReset}
      customImage={<MascotWave />}
      title={l10n.yourPinPassHasBeenReset}
      subtitle={l10n.doNotWriteDownOrShareYour}
      primaryButtonText={l10n.goToHomeScreen}
      primaryButtonKey="__PinPassSetSuccessScreenContinueButton__"
      onPrimaryButtonPressed={() => {
        // The click is tracked before the journey is ended, so the event is handed over while this
        // screen is still open.
        track('authForgotPasswordSuccessPassResetOnContinueToHomepageClick');
        onSupportiveProcessFinished(core);
      }}
    />
  );
}
