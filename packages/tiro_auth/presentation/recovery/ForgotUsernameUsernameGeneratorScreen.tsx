/*
 * Shows a customer the user name that was found for them, with a button that leads to sign-in with
 * that name filled in. UsernameGeneratorView draws the page, while this screen supplies the
 * button's text, the tracking and the way on.
 */
import { useBackGuard, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useTracking } from 'tiro_tracking';
import type { UsernameScreenArguments } from '../../domain/recovery/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { toAuthLandingReplace } from '../../navigation/signIn.ts';
import { UsernameGeneratorView } from '../registration/UsernameGeneratorView.tsx';

/** Reminds customers of their user name, and lets them sign in with it. */
export function ForgotUsernameUsernameGeneratorScreen({ username }: UsernameScreenArguments) {
  const core = useSarvoCore();
  const { track } = useTracking(authEvents);
  const { login } = useL10n(L10nTiroAuth);
  // Refuses each step back, so the button is the way on from here.
  useBackGuard(() => false);
  return (
    <UsernameGeneratorView
      username={username}
      buttonText={login}
      onContinue={() => {
        track('authForgotUsernameSuccessPhoneNumberRemindedContinueToLoginClick');
        toAuthLandingReplace(core, { prefilledUsername: username });
      }}
    />
  );
}
