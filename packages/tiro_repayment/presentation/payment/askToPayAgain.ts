import type { SarvoNavigator } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Nobody knows yet whether the payment before was made. Gives whether the customer says that it was not. */
export async function askToPayAgain(navigator: SarvoNavigator): Promise<boolean> {
  const isPaid = await showQuestion(navigator, {
    title: L10nTiroRepayment.payAgainMessage,
    button: L10nTiroRepayment.payAgainNo,
    otherButton: L10nTiroRepayment.payAgainYes,
  });
  return isPaid === false;
}
