/*
 * Tells the customer that the account is unblocked and offers two ways on: to log in or to recover
 * the password. Both take along the identifier from prefilledInfo, so it need not be typed again.
 * Each press is tracked before the navigation starts.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { AuthScreens, type HelpScreenArguments } from '../../domain/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { toAuthLandingReplace } from '../../navigation/signIn.ts';
import { MascotWave } from '../widgets/Mascot.tsx';

/** The account is open again. Its owner may still not know the password. */
export function UnblockAccountSuccessScreen({ prefilledInfo }: HelpScreenArguments) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  const { track } = useTracking(authEvents);
  // Reports the press under both the PIN and the password names. The recovery is pushed and
  // doesn't replace this screen, which stays on the stack beneath it.
  const recoverPassword = () => {
    track('authAccountUnblockedScreenOnForgotPinClick');
    track('authAccountUnblockedScreenOnForgotPasswordClick');
    void core.navigator.pushTyped(AuthScreens.PinPassRecoveryEntryScreen, { arguments: { prefilledInfo } });
  };
  return (
    <InfoScreen
      testID="__unblockAccountSuccessScreen__"
      appBarTitle={l10n.unblockSuccessTitle}
      customImage={<MascotWave />}
      title={l10n.unblockSuccessHeadingTitle}
      subtitle={l10n.unblockSuccessHeadingSubtitle}
      primaryButtonText={l10n.login}
      primaryButtonKey="__unblockAccountLoginButton__"
      onPrimaryButtonPressed={() => {
        track('authAccountUnblockedScreenOnLoginClick');
        // prefilledInfo is read without a check, so whoever opens this screen must pass it. The
        // locked account's journey fills it with the identifier the customer typed.
        toAuthLandingReplace(core, { prefilledUsername: prefilledInfo.username });
      }}
      secondaryButtonText={l10n.forgotPinpass}
      secondaryButtonKey="__unblockAccountForgotPasswordButton__"
      onSecondaryButtonPressed={recoverPassword}
    />
  );
}
