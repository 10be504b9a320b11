import { Decimal } from 'decimal.js';
import type { SarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { openRepayment, type RepaymentLoanContract } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';

interface LoanPayment {
  readonly contract: RepaymentLoanContract;
  readonly currency: string | undefined;
  /** What the payment is for, as the gateway is told. */
  readonly purpose: string;
}

/** The customer pays for an instalment loan. */
export function repayLoan(core: SarvoCore, { contract, currency = '', purpose }: LoanPayment): void {
  if (core.di.get(IFeatureFlagRepository).isEnabledCached('us_34025_new_repayment')) {
    void openRepayment(core, { contractType: 'cel', loanContract: contract });
    return;
  }
  const { contractNumber, dueAmount = new Decimal(0) } = contract;
  // Without a number, another account would be paid for.
  if (!/^\d+$/.test(contractNumber)) return;
  const read = async () => {
    // Its code may not load without a network.
    const code = await import('./loanRepository.ts').catch(() => undefined);
    const loan = await code?.loanRepository(core.di).getLoanDetail(contractNumber);
    return loan?.isOk() ? (loan.value.nextInstallment ?? new Decimal(0)) : undefined;
  };
  void core.navigator.pushTyped(SelfServiceScreens.PaymentModeSelectionScreen, {
    arguments: {
      amount: dueAmount,
      contractIds: [contractNumber],
      loanType: purpose,
      currency,
      isAmountEditable: true,
      debt: { seen: dueAmount, read },
    },
  });
}
