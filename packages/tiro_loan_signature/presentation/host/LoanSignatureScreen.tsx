import type { FormElementEvent } from 'dynamic_forms';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type Screen, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock, PendingActionsBlocToken, PendingActionsEvent } from 'sarvo_shared';
import { type LoanSignatureScreenArguments, ProductChangesToken } from 'tiro_domain';
import type { LoadedElements } from 'tiro_loan_shared';
import {
  JourneyFrame,
  OpenJourneysToken,
  signatureJourney,
  useOwnJourney,
  useWayOut,
} from 'tiro_loan_shared/forms';
import type { LoanSignatureBloc } from '../../application/host/LoanSignatureBloc.ts';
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
      if (!isFinished || previous.isFinished) return;
      di.get(PendingActionsBlocToken).add(PendingActionsEvent.load());
      di.get(ProductChangesToken).underWay.next();
      void di.get(IAppLock).navigateSafe(leave);
    });
    const dispatch = (event: FormElementEvent) => {
      // It was meant for the step before.
      if (bloc.state.stepNumber !== state.stepNumber) return;
      if (event.case !== 'previous') dispatchFormEvent(bloc, event);
      else if (!journey.forms.goPrev()) leave();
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

/** What else a form tells is for other journeys. */
function dispatchFormEvent(bloc: LoanSignatureBloc, event: FormElementEvent): void {
  if (event.case === 'continue') {
    const { onlyChangedValues, stayLoaded } = event;
    bloc.add(LoanSignatureEvent.continueToNextStep({ onlyChangedValues, stayLoaded }));
  }
  const changes = event.case === 'changeMultipleValues' ? event.changes : [];
  for (const change of event.case === 'changeValue' ? [event] : changes) {
    bloc.add(LoanSignatureEvent.changeValue(change));
  }
}
