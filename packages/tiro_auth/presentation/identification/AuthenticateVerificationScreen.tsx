/*
 * Waits for the outcome of a login session's verification and moves on by it, showing the same
 * waiting view meanwhile. An approval opens the password step, a refusal the crossroads with the
 * steps still allowed, and a failure a dialog after which the screen closes.
 */
import { useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore, useStepOfWay } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { authenticateVerification } from '../../application/identification/results.ts';
import { IdentificationScreens } from '../../domain/identification/screens.ts';
import type { AuthenticateVerificationScreenArguments } from '../../domain/screens.ts';
import { authenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { openPasswordStep } from './openPasswordStep.ts';
import { VerificationView } from './VerificationView.tsx';

/** Waits until the back-end has looked for the customer by what they proved. */
export function AuthenticateVerificationScreen(screenArguments: AuthenticateVerificationScreenArguments) {
  const { sessionId, prefilledInfo } = screenArguments;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry, close } = useEntry();
  const l10n = useL10n(L10nTiroAuth);
  const verification = useOwnBloc(() => authenticateVerification(authenticationRepository(di), sessionId));

  useStepOfWay();
  // There is no way back during the wait; the outcome alone leads on from here.
  useBackGuard(() => false);
  // An outcome still undefined matches no case, so the screen goes on waiting.
  useBlocListener(verification, (_, outcome) => {
    switch (outcome?.case) {
      case 'approved': {
        const { loginSessionId } = outcome;
        return openPasswordStep(navigator, entry, {
          sessionId,
          loginSessionId,
          username: prefilledInfo.username,
        });
      }
      // The arguments go along whole, so the crossroads still has the session and the prefilled
      // customer; allowedNextSteps is added from this outcome.
      case 'notApproved':
        return void navigator.pushReplacementTyped(IdentificationScreens.SecondIdentifierCrossroadsScreen, {
          arguments: { ...screenArguments, allowedNextSteps: outcome.allowedNextSteps },
          entry,
        });
      case 'failed':
        // Closing waits for the dialog, or the explanation would lose the screen it belongs to.
        void showAuthDialog(core, 'verificationUnknown').then(() => close());
    }
  });

  return (
    <VerificationView
      testID="__AuthenticateVerificationScreen__"
      title={l10n.secondIdentifierAuthenticateVerificationTitle}
      subtitle={l10n.secondIdentifierAuthenticateVerificationSubtitle}
    />
  );
}
