/*
 * Runs one loan application from opening to leaving. Opening creates a journey and a bloc and
 * starts the bloc with the screen's arguments; the bloc's state is then drawn by
 * `LoanApplication`, and what the customer does there comes back as bloc events. A listener beside
 * the drawing handles what must happen once, such as the network dialog, the toast for a refusal
 * and leaving after a failed start.
 */
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type Screen, useEntry, useOwnBloc, useSarvoCore, whenOnTop } from 'sarvo_core';
import { showNetworkIssueDialog, showSarvoToast, showToast } from 'sarvo_ui';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import type { LoanWizardArguments } from 'tiro_domain';
import type { LoadedElements } from 'tiro_loan_shared';
import { firstErrorOf, JourneyFrame, journeyEvents, useOwnJourney, useWayOut } from 'tiro_loan_shared/forms';
import { LoanOriginationUnifiedEvent } from '../application/LoanOriginationUnifiedState.ts';
import { createLoanApplication } from '../createLoanApplication.ts';
import { LoanScreens } from '../domain/LoanScreens.ts';
import { L10nTiroLoanOriginationUnified } from '../l10n/L10nTiroLoanOriginationUnified.ts';
import { LoanApplication } from './LoanApplication.tsx';

/** The application for a loan. Its steps are drawn by what the packages know of them. */
export function getLoanWizard({ types, renderers }: LoadedElements): Screen<LoanWizardArguments | undefined> {
  // A new component is made on each call of the outer function. Call it once and keep the result:
  // React would take another one for a different screen and drop the journey and the bloc.
  return function GetLoanWizard({ fromPendingAction = false, ...start }) {
    const { di, navigator } = useSarvoCore();
    const { entry } = useEntry();
    const journey = useOwnJourney(types);
    const bloc = useOwnBloc(() => {
      const application = createLoanApplication(di, journey);
      // `fromPendingAction` was taken out of `start` to give it a default, so it is put back here
      // and the event carries a definite true or false.
      application.add(LoanOriginationUnifiedEvent.init({ ...start, fromPendingAction }));
      return application;
    });
    const state = useBloc(bloc);
    const leave = useWayOut(journey);
    const retry = () => bloc.retry();
    // A failed start may arrive while another screen covers this one. Leaving waits for the
    // customer to be back on top, and is dropped if `whenOnTop` answers false.
    const giveUp = async () => {
      // They may still read that the application has moved on without what they sent last.
      if (!(await whenOnTop(navigator, entry))) return;
      leave();
      showToast(L10nTiroLoanOriginationUnified.toastHoldOn);
    };
    // Each check compares with the previous state, so a flag that stays set through several state
    // changes gives one dialog or toast, not one per change.
    useBlocListener(bloc, (previous, { isNetworkError, isInitFailed, refusal }) => {
      if (isNetworkError && !previous.isNetworkError) void showNetworkIssueDialog(navigator, retry);
      if (refusal && !previous.refusal) {
        // Not every element says what is wrong with it.
        const message = firstErrorOf(refusal) ?? L10nSarvoUiComponents.somethingWentWrong;
        showSarvoToast({ isSuccess: false, message });
      }
      if (isInitFailed && !previous.isInitFailed) void giveUp();
    });
    return (
      <JourneyFrame journey={journey}>
        <LoanApplication
          state={state}
          renderers={renderers}
          dispatch={(event) => {
            // One form event can stand for several bloc events, or for none, and they are added in
            // the order given.
            for (const it of journeyEvents(event, LoanOriginationUnifiedEvent)) bloc.add(it);
          }}
          onRetry={retry}
          onReport={() =>
            void bloc.holdCountdown(() => navigator.pushTyped(LoanScreens.UloReportErrorScreen))
          }
          onClose={leave}
        />
      </JourneyFrame>
    );
  };
}
