/*
 * Shows the generated user name and, on continue, takes the customer out of the registration. The
 * biometric offer comes first, then either the pairing step or the end of the journey. A
 * Submission wraps this way out, and its loading state feeds the button.
 */
import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AuthScreens, type RegistrationUsernameGeneratorScreenArguments } from '../../domain/screens.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete } from '../../navigation/journeyEnds.ts';
import { offerBiometricUnlock } from './offerBiometricUnlock.tsx';
import { UsernameGeneratorView } from './UsernameGeneratorView.tsx';

/** Shows new customers their user name. They are signed in already. */
export function RegistrationUsernameGeneratorScreen({
  response,
}: RegistrationUsernameGeneratorScreenArguments) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  const { newUserName, vindarIdentifierPairingSession: pairing } = response;
  useBackGuard(() => false);

  const goOn = async () => {
    await offerBiometricUnlock(core);
    // A pairing object without a session id counts as no pairing, since the next step could not be
    // tied to a session. The journey then ends here.
    if (pairing?.sessionId)
      void core.navigator.pushAlone(AuthScreens.SecondIdVindarPairingScreen, { arguments: { pairing } });
    else await onAuthComplete(core);
  };
  const leaving = useOwnBloc(() => new Submission(goOn));
  const { isLoading } = useBloc(leaving);

  return (
    <UsernameGeneratorView
      username={newUserName}
      buttonText={l10n.continueString}
      isLoading={isLoading}
      onContinue={() => void leaving.submit()}
    />
  );
}
