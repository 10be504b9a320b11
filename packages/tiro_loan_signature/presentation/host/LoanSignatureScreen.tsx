/*
 * Hosts the signature journey: the returned screen owns a journey and a bloc, draws the bloc's
 * state and turns form events into bloc events. Once the state becomes finished, it announces the
 * new loan and leaves through the app lock.
 */
import type { FormElementEvent } from 'dynamic_forms';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type Screen, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import type { LoanSignatureScreenArguments } from 'tiro_domain';
import { type LoadedElements, showNewLoan } from 'tiro_loan_shared';
import {
  JourneyFrame,
  journeyEvents,
  OpenJourneysToken,
  signatureJourney,
  useOwnJourney,
  useWayOut,
} from 'tiro_loan_shared/forms';
import { LoanSignatureEvent } from '../../application/host/LoanSignatureState.ts';
import { createLoanSignature } from '../../createLoanSignature.ts';
import { LoanSignature } from './LoanSignature.tsx';

/** The signature of a contract. Its steps are drawn by what the packages know of them. */
export function loanSignatureScreen({
  types,
  renderers,
}: LoadedElements): Screen<LoanSignatureScreenArguments> {
  return function LoanSignatureScreen(start) {
    const { di } = useSarvoCore();
    const journey = useOwnJourney(types);
    const bloc = useOwnBloc(() => {
      di.get(OpenJourneysToken).name(journey, { journeyType: signatureJourney });
      const signature = createLoanSignature(di, journey, start);
      signature.add(LoanSignatureEvent.init());
      return signature;
    });
    const state = useBloc(bloc);
    const leave = useWayOut(journey);
    useBlocListener(bloc, (previous, { isFinished }) => {
      // Just the change to finished counts: a later state that is still finished would announce
      // the loan and leave again.
      if (!isFinished || previous.isFinished) return;
      showNewLoan(di);
      void di.get(IAppLock).navigateSafe(leave);
    });
    // Here state is that of the render and bloc.state the current one, so they differ when a form
    // about to be replaced still sends something.
    const dispatch = (event: FormElementEvent) => {
      // It was meant for the step before.
      if (bloc.state.stepNumber !== state.stepNumber) return;
      // Where the form has no page to go back to, the screen is left. The event still goes on to
      // the bloc.
      if (event.case === 'previous' && !journey.forms.goPrev()) leave();
      for (const it of journeyEvents(event, LoanSignatureEvent)) bloc.add(it);
    };
    return (
      <JourneyFrame journey={journey}>
        <LoanSignature
          state={state}
          renderers={renderers}
          dispatch={dispatch}
          onRetry={() => bloc.retry()}
          onClose={leave}
        />
      </JourneyFrame>
    );
  };
}
