import type { SarvoNavigator } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';

/** Warns whoever pays less than is due. Gives whether they want to; nothing where they didn't answer. */
export const showLessThanDue = (navigator: SarvoNavigator, warning: string): Promise<boolean | undefined> =>
  showQuestion(navigator, {
    text: warning,
    button: L10nTiroRepayment.continueWord,
    otherButton: L10nTiroRepayment.repaymentSelectAmountEdit,
    dismissible: false,
    testID: '__dueAmountWarningPopup__',
    buttonTestID: '__dueAmountWarningContinueButton__',
    otherButtonTestID: '__dueAmountWarningEditButton__',
  });
