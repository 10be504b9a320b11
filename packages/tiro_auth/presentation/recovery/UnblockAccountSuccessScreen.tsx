import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SecondaryButton } from 'sarvo_ui';
import { AuthScreens, type HelpScreenArguments } from '../../domain/screens.ts';
import { authTracking } from '../../infrastructure/TiroAuthTrackingService.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { toAuthLandingReplace } from '../../navigation/signIn.ts';
import { ResultView } from '../widgets/ResultView.tsx';

/** The account is open again. Its owner may still not know the password. */
export function UnblockAccountSuccessScreen({ prefilledInfo }: HelpScreenArguments) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  const tracking = authTracking(core.di);
  const recoverPassword = () => {
    tracking.track('authAccountUnblockedScreenOnForgotPinClick');
    tracking.track('authAccountUnblockedScreenOnForgotPasswordClick');
    void core.navigator.pushTyped(AuthScreens.PinPassRecoveryEntryScreen, { arguments: { prefilledInfo } });
  };
  return (
    <ResultView
      testID="__unblockAccountSuccessScreen__"
      title={l10n.unblockSuccessTitle}
      heading={l10n.unblockSuccessHeadingTitle}
      subtitle={l10n.unblockSuccessHeadingSubtitle}
      buttonText={l10n.login}
      buttonTestID="__unblockAccountLoginButton__"
      onContinue={() => {
        tracking.track('authAccountUnblockedScreenOnLoginClick');
        toAuthLandingReplace(core, { prefilledUsername: prefilledInfo.username });
      }}
      secondaryButton={
        <SecondaryButton
          text={l10n.forgotPinpass}
          testID="__unblockAccountForgotPasswordButton__"
          onPressed={recoverPassword}
        />
      }
    />
  );
}
