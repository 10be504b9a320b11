import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { authTracking } from '../../infrastructure/TiroAuthTrackingService.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onSupportiveProcessFinished } from '../../navigation/journeyEnds.ts';
import { ResultView } from '../widgets/ResultView.tsx';

/** Ends a change of the password. */
export function PinPassSetSuccessScreen() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  return (
    <ResultView
      testID="__PinPassSetSuccessScreen__"
      title={l10n.pinPassReset}
      heading={l10n.yourPinPassHasBeenReset}
      subtitle={l10n.doNotWriteDownOrShareYour}
      buttonText={l10n.goToHomeScreen}
      buttonTestID="__PinPassSetSuccessScreenContinueButton__"
      onContinue={() => {
        authTracking(core.di).track('authForgotPasswordSuccessPassResetOnContinueToHomepageClick');
        onSupportiveProcessFinished(core);
      }}
    />
  );
}
