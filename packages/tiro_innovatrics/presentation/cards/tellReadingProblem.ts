import type { SarvoNavigator, ServiceLocator } from 'sarvo_core';
import { showNetworkIssueDialog, showNotice } from 'sarvo_ui';
import type { ReadingProblem } from '../../application/cards/IdCardCubit.ts';
import { trackCard } from '../../infrastructure/trackCapture.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

/** Gives whether the customer tries again. */
export async function tellReadingProblem(
  di: ServiceLocator,
  navigator: SarvoNavigator,
  problem: ReadingProblem,
): Promise<boolean> {
  if (problem === 'networkIssue') {
    trackCard(di, 'timeoutView');
    return (await showNetworkIssueDialog(navigator, () => trackCard(di, 'timeoutClick'))) === true;
  }
  const { errMsgTechnicalReasons, tryAgain } = L10nTiroInnovatrics;
  return showNotice(navigator, {
    title: problem.message || errMsgTechnicalReasons,
    button: tryAgain,
    dismissible: false,
    testID: '__idCardPreviewErrorPopup__',
    buttonTestID: '__idCardPreviewErrorPopupButton__',
  });
}
