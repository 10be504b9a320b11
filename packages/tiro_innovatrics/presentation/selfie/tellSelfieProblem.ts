/*
 * Shows the dialog that fits a selfie problem and gives back the customer's answer. The two camera
 * problems are plain strings, so they are handled before the others are asked for their case.
 */
import { showCameraFailure } from 'sarvo_camera/parts';
import type { SarvoNavigator } from 'sarvo_core';
import { showNetworkIssueDialog, showNotice } from 'sarvo_ui';
import type { SelfieProblem } from '../../application/selfie/SelfieCubit.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

/** Gives whether the customer tries again. */
export async function tellSelfieProblem(navigator: SarvoNavigator, problem: SelfieProblem): Promise<boolean> {
  if (problem === 'cameraRefused') return showCameraFailure(navigator, 'permissionNotGranted', 'selfie');
  if (problem === 'cameraFailed') return showCameraFailure(navigator, 'unexpected', 'selfie');
  // Any answer other than true counts as not trying again.
  if (problem.case === 'networkIssue') return (await showNetworkIssueDialog(navigator)) === true;
  // A refusal shows its own message; an empty one falls back to the technical reason, like the
  // remaining cases.
  const { errMsgTechnicalReasons, tryAgain } = L10nTiroInnovatrics;
  return showNotice(navigator, {
    title: (problem.case === 'refused' && problem.message) || errMsgTechnicalReasons,
    button: tryAgain,
    dismissible: false,
    testID: '__selfiePreviewErrorPopup__',
    buttonTestID: '__selfiePreviewErrorPopupButton__',
  });
}
