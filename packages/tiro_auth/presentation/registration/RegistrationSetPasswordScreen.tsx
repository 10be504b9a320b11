/*
 * Runs the last form of a registration, where the password is chosen, and decides where the
 * journey goes after it. The shared password screen does the drawing and drives the bloc built
 * here, which gets its session id through a first event. A successful response goes to goOn, which
 * either ends the journey here or hands the response to the user name screen. Which of the two
 * happens depends on a feature flag.
 */
import { IIdentityRepository, type PasswordSignUpCompleteResponse } from 'sarvo_auth';
import { type ServiceLocator, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { trackingOf, useTracking } from 'tiro_tracking';
import { RegistrationSetPasswordBloc } from '../../application/setPassword/RegistrationSetPasswordBloc.ts';
import { SetPasswordEvent } from '../../application/setPassword/SetPasswordBloc.ts';
import { AuthScreens, type SetPasswordScreenArguments } from '../../domain/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { authenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { setPasswordServices } from '../../infrastructure/setPasswordServices.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete } from '../../navigation/journeyEnds.ts';
import { SetPasswordScreen } from '../setPassword/SetPasswordScreen.tsx';
import { offerBiometricUnlock } from './offerBiometricUnlock.tsx';

/** Creates the account with the password that the customer chooses. */
export function RegistrationSetPasswordScreen({ sessionId }: SetPasswordScreenArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroAuth);
  // The factory both builds the bloc and starts it, so the session id is handed over once and not
  // again on each render.
  const bloc = useOwnBloc(() => createBloc(di, sessionId));
  const { track } = useTracking(authEvents);

  const goOn = async (response: PasswordSignUpCompleteResponse) => {
    // With the flag on, the user name screen is skipped, so the biometric offer has to be made
    // here. With it off, that screen makes the offer itself; making it before the push as well
    // would ask the customer twice.
    if (di.get(IFeatureFlagRepository).isEnabledCached('f_85614_onboarding_v4')) {
      await offerBiometricUnlock(core);
      await onAuthComplete(core);
    } else {
      void navigator.pushTyped(AuthScreens.RegistrationUsernameGeneratorScreen, { arguments: { response } });
    }
  };

  return (
    <SetPasswordScreen
      bloc={bloc}
      hasWaitingView
      texts={{
        title: l10n.setPasswordTitle,
        heading: l10n.setPasswordHeadingTitle,
        subtitle: l10n.setPasswordHeadingSubtitle,
      }}
      onSuccess={(response) => void goOn(response)}
      onUsed={(what) => {
        // Just these three kinds of use are tracked. Any other value passes without an event.
        if (what === 'unqualified') track('authAccountCreationSetupPasswordOnUnqualifiedPassword');
        if (what === 'mismatch') track('authAccountCreationSetupPasswordOnMismatchPasswordImpression');
        if (what === 'retyped') track('authAccountCreationSetupPasswordOnRetypePasswordEvent');
      }}
    />
  );
}

function createBloc(di: ServiceLocator, sessionId: string): RegistrationSetPasswordBloc {
  // The shared services are spread first, so an entry named below would win over one of the same
  // name among them.
  const bloc = new RegistrationSetPasswordBloc({
    ...setPasswordServices(di),
    identity: di.get(IIdentityRepository),
    authentication: authenticationRepository(di),
    flags: di.get(IFeatureFlagRepository),
    tracking: trackingOf(di, authEvents),
  });
  // The session id travels in this event and not in the constructor, so a bloc built without it
  // would not know which sign-up it completes.
  bloc.add(SetPasswordEvent.init(sessionId));
  return bloc;
}
