import type { SarvoNavigator } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Tells what a promise commits to. Gives whether the customer agrees; nothing where they didn't answer. */
export const confirmPromise = (navigator: SarvoNavigator): Promise<boolean | undefined> =>
  showQuestion(navigator, {
    title: L10nTiroRepayment.repaymentWantToExtendPaymentDate,
    text: L10nTiroRepayment.repaymentYouNeedToCommitPaymentAsSelectedDate,
    button: L10nTiroRepayment.repaymentIAgree,
    otherButton: L10nTiroRepayment.repaymentCancel,
    dismissible: false,
    testID: '__paymentPlanExtendPopup__',
    buttonTestID: '__paymentPlanExtendPopupAgreeButton__',
  });
