import type { SarvoNavigator } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';

/** Warns whoever pays less than is due. Gives whether they want to. */
export async function showLessThanDue(navigator: SarvoNavigator, warning: string): Promise<boolean> {
  const isSure = await showQuestion(navigator, {
    text: warning,
    button: L10nTiroRepayment.continueWord,
    otherButton: L10nTiroRepayment.repaymentSelectAmountEdit,
    dismissible: false,
    testID: '__dueAmountWarningPopup__',
    buttonTestID: '__dueAmountWarningContinueButton__',
    otherButtonTestID: '__dueAmountWarningEditButton__',
  });
  return isSure === true;
}
