/*
 * Maps the chosen payment method to the step that follows the amount. Wallets open another screen,
 * cards and internet banking start a payment directly, and a transfer first has to obtain a
 * virtual account. The caller gets the one function for its method, along with a loading flag that
 * follows the virtual account request.
 */
import type { Decimal } from 'decimal.js';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useSarvoCore, whenOnTop } from 'sarvo_core';
import { RepaymentScreens, type RepaymentSelectAmountRouteArgs } from '../../../domain/screens.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { startPayment } from '../../startPayment.ts';
import { useVirtualAccounts } from '../../useVirtualAccounts.ts';
import { showConsent } from '../../widgets/showConsent.tsx';

/** Goes on with the chosen amount, in the way that was chosen before. */
export function useHandOver({ contract, methodType }: RepaymentSelectAmountRouteArgs) {
  const core = useSarvoCore();
  const { navigator } = core;
  const { entry, close } = useEntry();
  const accounts = useVirtualAccounts();

  const transfer = async (amount: Decimal) => {
    const found = await accounts.submit({ contract, amount });
    // Stops if the request gave nothing, or if this screen's entry isn't on top; otherwise a late
    // reply could open a payment over another screen.
    if (!found || !(await whenOnTop(navigator, entry))) return;
    const { virtualAccount } = found;
    if (virtualAccount) {
      await startPayment(core, { contract, amount, method: 'bankTransferQr', virtualAccount });
      return;
    }
    const wantsOtherMethod = await showConsent(navigator, {
      message: L10nTiroRepayment.repaymentPayViaBankTransferIsNotAvailable,
      buttonText: L10nTiroRepayment.repaymentGotItChangeMethod,
    });
    // Closing this entry returns the customer to what lies beneath it, where another method can be
    // chosen.
    if (wantsOtherMethod) close();
  };

  // Needs a key for each method type, since the lookup below has no fallback.
  const handOver = {
    eWallet: (amount: Decimal) =>
      navigator.pushTyped(RepaymentScreens.RepaymentOnlinePaymentScreen, { arguments: { contract, amount } }),
    internetBanking: (amount: Decimal) => startPayment(core, { contract, amount, method: 'vnpay' }),
    atmCard: (amount: Decimal) => startPayment(core, { contract, amount, method: 'onepay' }),
    bankTransfer: transfer,
  };
  return { isLoading: useBloc(accounts, ({ isLoading }) => isLoading), handOver: handOver[methodType] };
}
