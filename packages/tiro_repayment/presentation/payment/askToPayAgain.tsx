import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Nobody knows yet whether the payment before was made. Gives whether the customer says that it was not. */
export async function askToPayAgain(navigator: SarvoNavigator): Promise<boolean> {
  const isUnpaid = await showSarvoOverlay<boolean>(
    navigator,
    ({ close }) => <PrimaryButton text={L10nTiroRepayment.payAgainNo} onPressed={() => close(false)} />,
    {
      title: L10nTiroRepayment.payAgainMessage,
      tertiaryButtonBuilder: ({ close }) => (
        <TertiaryButton text={L10nTiroRepayment.payAgainYes} onPressed={() => close(true)} />
      ),
    },
  );
  return isUnpaid === true;
}
