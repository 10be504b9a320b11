/*
 * Waits for the decision on a promise that was sent but isn't active yet. PromiseProgress supplies
 * the outcome; the screen records it in the store of begun orders, then opens the success screen
 * or shows an error and closes. The record is the one that usePromise began, found by its kind and
 * contract number.
 */
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOnOpened, useOwnBloc, useSarvoCore, whenOnTop } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { followReading, tellByScreen } from 'sarvo_shared/once';
import { showNotice } from 'sarvo_ui';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { PromiseProgress, type PromiseProgressState } from '../../application/promise/PromiseProgress.ts';
import { type PromiseProcessingArguments, RepaymentScreens } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { repaymentRepository } from '../../infrastructure/repaymentRepository.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';

/** The back-end still decides on the promise. */
export function PromiseProcessingScreen({ contractNumber, promisedDay }: PromiseProcessingArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry, close, lease } = useEntry();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const progress = useOwnBloc(
    () => new PromiseProgress(repaymentRepository(di), contractNumber, promisedDay),
  );
  const { canLeave } = useBloc(progress);
  // The answer is false even once canLeave is true; the button below is what canLeave opens up.
  useBackGuard(() => false);

  const store = di.get(BegunStoreToken);
  // Both values must match the `kind` and `subject` in usePromise, or the record isn't found.
  const find = () =>
    store.find(({ kind, subject }) => kind === 'promise to pay' && subject === contractNumber);
  useOnOpened(async (isThere) => {
    const begun = await find();
    // The lookup takes time, so the screen may be gone by now; the lease is taken only if it is
    // still there.
    if (begun && isThere()) lease(tellByScreen(core, begun));
  });
  const tell = async ({ outcome, promise }: PromiseProgressState) => {
    const begun = await find();
    // Recorded before waiting for the screen to be on top, so the outcome is kept even if the next
    // line returns early. An outcome other than 'accepted' counts as 'notDone'.
    if (begun) await store.end(begun, outcome === 'accepted' ? 'done' : 'notDone');
    if (!(await whenOnTop(navigator, entry))) return;
    if (begun) void followReading(core, begun);
    if (outcome === 'accepted') {
      const { RepaymentPtpSuccessScreen } = RepaymentScreens;
      void navigator.pushReplacementTyped(RepaymentPtpSuccessScreen, { arguments: { promise }, entry });
      return;
    }
    // Awaited, so that the screen closes only after the notice is finished.
    await showNotice(navigator, {
      title: l10n.repaymentPtpSubmitError,
      button: l10n.gotIt,
      dismissible: false,
    });
    close();
  };
  useBlocListener(progress, (previous, next) => {
    // Reacts only to the step from no outcome to one; later state changes that still carry an
    // outcome don't tell it again.
    if (next.outcome && !previous.outcome) void tell(next);
  });
  const leave = () => {
    track('repaymentPromiseToPayProcessingClickClose');
    leaveRepayment(core);
  };
  return (
    <SarvoScaffold
      body={
        <WaitingScreen
          title={l10n.repaymentPtpProcessingTitle}
          message={l10n.repaymentPtpProcessingSubTitle}
          buttonText={l10n.repaymentPtpProcessBackButton}
          onButtonPressed={canLeave ? leave : undefined}
        />
      }
    />
  );
}
