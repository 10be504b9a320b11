/*
 * Opens an overlay with the warning as its body and waits for one of two buttons: continuing
 * closes it with true, editing with false. The caller gets a plain boolean in either case.
 */
import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton, SarvoText, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';

/** Warns whoever pays less than is due. Gives whether they want to. */
export async function showLessThanDue(navigator: SarvoNavigator, warning: string): Promise<boolean> {
  const { continueWord, repaymentSelectAmountEdit } = L10nTiroRepayment;
  const isSure = await showSarvoOverlay<boolean>(
    navigator,
    ({ close }) => (
      <PrimaryButton
        text={continueWord}
        onPressed={() => close(true)}
        testID="__dueAmountWarningContinueButton__"
      />
    ),
    {
      body: <SarvoText.body2 textAlign="center">{warning}</SarvoText.body2>,
      // Editing closes with false, an explicit answer that leaves the amount to the caller.
      tertiaryButtonBuilder: ({ close }) => (
        <TertiaryButton
          text={repaymentSelectAmountEdit}
          onPressed={() => close(false)}
          testID="__dueAmountWarningEditButton__"
        />
      ),
      dismissible: false,
      testID: '__dueAmountWarningPopup__',
    },
  );
  // Anything but true counts as no, so an overlay that closes without a value doesn't let the
  // payment go on.
  return isSure === true;
}
