/*
 * Draws the pairing form for a session that has already started and leads the customer on
 * according to the answer. Choices and typing go as events into a bloc that the form owns, and its
 * state comes back to set the options, the input and whether confirming is possible. An answer
 * leaves through the listener, which gives failures to explainPairingFailure and results to
 * followPairing. Leaving without pairing runs beside the bloc, and a feature flag decides whether
 * the customer is asked first.
 */
import type { VindarIdentifierPairingSessionResponse } from 'identityapi/pairing';
import { View } from 'react-native';
import { IIdentityRepository } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GlobalTrackingProperties, useFeatureFlag } from 'sarvo_shared_core';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent, useTracking } from 'tiro_tracking';
import {
  isPairingValid,
  SecondIdVindarPairingBloc,
  SecondIdVindarPairingEvent,
} from '../../application/pairing/SecondIdVindarPairingBloc.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete, onSupportiveProcessFinished } from '../../navigation/journeyEnds.ts';
import { SecondIdOptions } from '../secondId/SecondIdOptions.tsx';
import { SecondIdView } from '../secondId/SecondIdView.tsx';
import { useChosenField } from '../secondId/useChosenField.ts';
import { askToPairLater, explainPairingFailure, followPairing } from './explainPairing.ts';
import { PairingInput, pairingLabels } from './PairingInput.tsx';

/** Asks for something that stands in the customer's older contracts, so that the account shows them. */
export function PairingForm({ session }: { readonly session: VindarIdentifierPairingSessionResponse }) {
  const core = useSarvoCore();
  const { di } = core;
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroAuth);
  const identity = di.get(IIdentityRepository);
  const { track } = useTracking(authEvents);
  const canPairLater = useFeatureFlag('us_60565_pair_cuid_later');
  const bloc = useOwnBloc(
    () =>
      new SecondIdVindarPairingBloc(session, {
        identity,
        trackingProperties: di.get(GlobalTrackingProperties),
      }),
  );
  const state = useBloc(bloc);
  const { allowedIds, selectedId, idValue } = state;
  const { isLoading } = state;
  const { field, showField } = useChosenField();

  useBlocListener(bloc, (previous, next) => {
    const { failureOrSuccess: answer, selectedId: secondIdType, idValue: secondIdValue } = next;
    // A later state can still carry the answer that was handled before. Comparing with the
    // previous one by identity keeps a single answer from opening its dialog or leading away
    // twice.
    if (answer === undefined || answer === previous.failureOrSuccess) return;
    if (answer.isErr()) return void explainPairingFailure(core, answer.error);
    const { result } = answer.value;
    // Kind and value come from the same state as the answer, so the log entry names what was
    // paired. It is added before followPairing starts to lead away from the form.
    if (result === 'successfullyPaired') {
      const proven = LegalLogTrackingEvent.trackOnDemandCuidPairing({ secondIdType, secondIdValue });
      di.get(LegalLogTrackingBlocToken).add(proven);
    }
    // The result is itself the key into the table, so there is no fallback here: each result needs
    // its own entry there. `entry` is this form's screen, for the results that need to know who
    // asked.
    void followPairing[result](core, entry);
  });

  // Both 'now' and a dismissed question match neither line below, so the customer stays on the
  // form. 'later' just ends the journey, while 'never' first sends the session's id to the
  // repository.
  const askToLeave = async () => {
    const answer = await askToPairLater(core);
    // Not awaited, so the journey ends without waiting for the reply.
    if (answer === 'never') void identity.vindarPairingSessionVerifyLater(session.sessionId ?? '');
    if (answer === 'never' || answer === 'later') onSupportiveProcessFinished(core);
  };
  // Returning false holds the customer here. With the flag on, the step back is held and the
  // question opens in its place; with it off, the customer may go back unasked.
  useBackGuard(() => {
    if (canPairLater) void askToLeave();
    return !canPairLater;
  });

  return (
    <SecondIdView
      testID="__secondIdVindarPairingScreen__"
      title={l10n.secondIdVerificationIdentityTitle}
      hasMascot={false}
      heading={l10n.secondIdVerificationHeading}
      subtitle={
        allowedIds.length === 1
          ? l10n.secondIdentifierSubtitleOneChoice
          : l10n.secondIdVerificationMultipleSubtitle
      }
      isLoading={isLoading}
      confirm={{
        text: l10n.secondIdVerificationConfirmButton,
        testID: '__2ndIdVindarPairingConfirmButton__',
        onPressed:
          selectedId && isPairingValid(state)
            ? () => {
                // This handler exists only while a kind is chosen and its value is valid;
                // otherwise the button gets undefined and there is nothing to press.
                track('authAccountCreationVerifyCustomerOnContinueClick');
                bloc.add(SecondIdVindarPairingEvent.submit());
              }
            : undefined,
      }}
      wayOut={{
        text: l10n.secondIdVerificationPairLaterButton,
        testID: '__2ndIdVindarPairingNotCustomerButton__',
        // With the flag on, this opens the same question as going back. With it off, the customer
        // goes on unpaired without being asked.
        onPressed: () => {
          track('authAccountCreationVerifyCustomerOnNotCustomerClick');
          void (canPairLater ? askToLeave() : onAuthComplete(core));
        },
      }}
    >
      <SecondIdOptions
        heading={l10n.secondIdVerificationHeading}
        kinds={allowedIds}
        labels={pairingLabels(l10n)}
        selected={selectedId}
        onSelected={(kind) => {
          // Only these two kinds have a click event of their own; the others are selected without
          // tracking.
          if (kind === 'idNumber') track('authAccountCreationVerifyCustomerOnIdNumberClick');
          if (kind === 'loanAccountNumber') track('authAccountCreationVerifyCustomerOnContractNumberClick');
          bloc.add(SecondIdVindarPairingEvent.select(kind));
          showField();
        }}
      />
      <View ref={field}>
        <PairingInput
          kind={selectedId}
          value={idValue}
          isValid={isPairingValid(state)}
          enabled={!isLoading}
          onChanged={(value) => bloc.add(SecondIdVindarPairingEvent.changeValue(value))}
        />
      </View>
    </SecondIdView>
  );
}
