/*
 * Waits for the outcome of an identity check and replaces itself with the screen that fits.
 * Someone identified goes to the password step; otherwise a failure leads to the error screen and
 * what remains to manual deduplication.
 */
import { useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore, useStepOfWay } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { identifyVerification } from '../../application/identification/results.ts';
import {
  IdentificationScreens,
  type IdentifyVerificationScreenArguments,
} from '../../domain/identification/screens.ts';
import { authenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { openPasswordStep } from './openPasswordStep.ts';
import { VerificationView } from './VerificationView.tsx';

/** Waits until the back-end has looked at the customer's selfie and identity card. */
export function IdentifyVerificationScreen({
  sessionId,
  username,
  initialWaitTime,
}: IdentifyVerificationScreenArguments) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroAuth);
  // Built in a callback for useOwnBloc, with the session and the initial wait taken from the
  // screen's arguments.
  const verification = useOwnBloc(() =>
    identifyVerification(authenticationRepository(di), sessionId, initialWaitTime),
  );

  useStepOfWay();
  useBackGuard(() => false);
  useBlocListener(verification, (_, outcome) => {
    // No outcome yet. Without this return the lines below would read a case from undefined.
    if (outcome === undefined) return;
    if (outcome.case === 'identified') {
      const { loginSessionId } = outcome;
      // The password step gets both sessions: the one checked here and the login session that came
      // with the outcome.
      return openPasswordStep(navigator, entry, { sessionId, loginSessionId, username });
    }
    const { IdentifyErrorScreen, IdentifyManualDeduplicationScreeen } = IdentificationScreens;
    // Any outcome other than identified or failed ends up at deduplication, so a new kind would
    // land there too unless it is handled first.
    const next = outcome.case === 'failed' ? IdentifyErrorScreen : IdentifyManualDeduplicationScreeen;
    void navigator.pushReplacementTyped(next, { entry });
  });

  return (
    <VerificationView
      testID="__IdentifiyVerificationScreen__"
      title={l10n.secondIdentifierIdentifyVerificationTitle}
      subtitle={l10n.secondIdentifierIdentifyVerificationSubtitle}
    />
  );
}
