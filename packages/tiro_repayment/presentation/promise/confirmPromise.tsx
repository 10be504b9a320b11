/*
 * Asks for consent in an overlay with two buttons and turns the result into a plain boolean. Agree
 * closes it with true, Cancel with false, and the awaited overlay hands that value back to the
 * caller.
 */
import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton, SarvoText, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Tells what a promise commits to. Gives whether the customer agrees. */
export async function confirmPromise(navigator: SarvoNavigator): Promise<boolean> {
  const l10n = L10nTiroRepayment;
  const isAgreed = await showSarvoOverlay<boolean>(
    navigator,
    ({ close }) => (
      <PrimaryButton
        text={l10n.repaymentIAgree}
        onPressed={() => close(true)}
        testID="__paymentPlanExtendPopupAgreeButton__"
      />
    ),
    {
      title: l10n.repaymentWantToExtendPaymentDate,
      body: (
        <SarvoText.body2 textAlign="center">
          {l10n.repaymentYouNeedToCommitPaymentAsSelectedDate}
        </SarvoText.body2>
      ),
      tertiaryButtonBuilder: ({ close }) => (
        <TertiaryButton text={l10n.repaymentCancel} onPressed={() => close(false)} />
      ),
      dismissible: false,
      testID: '__paymentPlanExtendPopup__',
    },
  );
  // An overlay that ends without a value counts as not agreed, so a promise needs an explicit yes.
  return isAgreed === true;
}
