import type { Decimal } from 'decimal.js';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { VirtualAccountCubit } from '../../../application/VirtualAccountCubit.ts';
import { contractNumberOf } from '../../../domain/contracts/contractNumberOf.ts';
import { IRepaymentRepository } from '../../../domain/IRepaymentRepository.ts';
import { RepaymentScreens, type RepaymentSelectAmountRouteArgs } from '../../../domain/screens.ts';
import type { RepaymentContractVirtualAccount } from '../../../domain/VirtualAccount.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { startPayment } from '../../startPayment.ts';
import { whenOnTop } from '../../whenOnTop.ts';
import { showConsent } from '../../widgets/showConsent.tsx';

/** Goes on with the chosen amount, in the way that was chosen before. */
export function useHandOver({ contract, methodType }: RepaymentSelectAmountRouteArgs) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry, close } = useEntry();
  const accounts = useOwnBloc(() => new VirtualAccountCubit(di.get(IRepaymentRepository)));

  const transfer = async (amount: Decimal, virtualAccount: RepaymentContractVirtualAccount | undefined) => {
    if (!(await whenOnTop(navigator, entry))) return;
    if (virtualAccount) {
      await startPayment(core, { contract, amount, method: 'bankTransferQr', virtualAccount });
      return;
    }
    const wantsOtherMethod = await showConsent(navigator, {
      message: L10nTiroRepayment.repaymentPayViaBankTransferIsNotAvailable,
      buttonText: L10nTiroRepayment.repaymentGotItChangeMethod,
    });
    if (wantsOtherMethod) close();
  };

  const handOver = {
    eWallet: (amount: Decimal) =>
      navigator.pushTyped(RepaymentScreens.RepaymentOnlinePaymentScreen, { arguments: { contract, amount } }),
    internetBanking: (amount: Decimal) => startPayment(core, { contract, amount, method: 'vnpay' }),
    atmCard: (amount: Decimal) => startPayment(core, { contract, amount, method: 'onepay' }),
    bankTransfer: (amount: Decimal) =>
      accounts.find(contractNumberOf(contract), amount, (account) => void transfer(amount, account)),
  };
  return { isLoading: useBloc(accounts), handOver: handOver[methodType] };
}
