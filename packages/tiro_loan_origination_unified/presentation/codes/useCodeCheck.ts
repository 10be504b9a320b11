/*
 * Ties a screen to a CodeCheckCubit of its own, returning its state with the functions that drive
 * it, and turns its changes into a callback, a dialog or a toast.
 */
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { showNetworkIssueDialog, showSarvoToast } from 'sarvo_ui';
import { CodeCheckCubit } from '../../application/CodeCheckCubit.ts';
import { salesNetworkRepository } from '../../infrastructure/salesNetworkRepository.ts';

/** Asks the back-end whose code the customer entered, and hands it on once it is somebody's. */
export function useCodeCheck(code: string, onAccepted: (code: string) => void) {
  const { di, navigator } = useSarvoCore();
  const cubit = useOwnBloc(() => new CodeCheckCubit(salesNetworkRepository(di), code));
  const check = () => void cubit.check();
  useBlocListener(cubit, (previous, { code: checked, isAccepted, failure }) => {
    // The comparison with the previous state hands the code on once, at the change to accepted.
    if (isAccepted && !previous.isAccepted) onAccepted(checked);
    // A failure carried over unchanged from the previous state is not shown again.
    if (failure === undefined || failure === previous.failure) return;
    // The dialog is given check, so the current code can be tried again.
    if (failure.case === 'networkIssue') void showNetworkIssueDialog(navigator, check);
    else showSarvoToast({ isSuccess: false });
  });
  return { ...useBloc(cubit), check, change: (text: string) => cubit.change(text) };
}
