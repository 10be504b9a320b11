import type { SarvoNavigator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

/** `message`: the back-end's own, if any. Gives whether the customer tries again. */
export function tellReadingProblem(navigator: SarvoNavigator, message: string | undefined): Promise<boolean> {
  const { errMsgTechnicalReasons, tryAgain } = L10nTiroInnovatrics;
  return showNotice(navigator, {
    title: message || errMsgTechnicalReasons,
    button: tryAgain,
    dismissible: false,
    testID: '__idCardPreviewErrorPopup__',
    buttonTestID: '__idCardPreviewErrorPopupButton__',
  });
}
