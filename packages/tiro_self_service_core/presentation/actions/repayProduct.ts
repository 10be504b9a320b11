/*
 * Reports a tap on a card's repay button and starts the payment that fits the product. Loans are
 * reshaped by `toLoanContract` and handed to `repayLoan`. Revolving products first need a known
 * account number; then `lumar` and `emi` open screens of their own, and the others go through
 * `openRepayment` with the shape built by `toAccount`. The click is tracked before that check, so
 * it counts even when no payment opens.
 */
import type { SarvoCore } from 'sarvo_core';
import { accountNumberOf, openRepayment, Screens, unknownContract } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import {
  type FinancialCardState,
  isLoan,
  type LoanCardState,
  type RevolvingCardState,
} from '../../domain/FinancialCardState.ts';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { SelfServiceTrackingServiceToken } from '../../infrastructure/tracking/SelfServiceTrackingService.ts';
import { loanLabel } from '../cards/loanLabel.ts';
import { repayLoan } from './repayLoan.ts';

/** The customer pays for a product from its card. */
export function repayProduct(core: SarvoCore, card: FinancialCardState): void {
  track(core, card);
  if (isLoan(card)) {
    repayLoan(core, {
      contract: toLoanContract(card),
      currency: card.contract.dueAmount.currency,
      purpose: card.product === 'cash' ? 'Acl/Xcl loan' : 'Pos loan',
    });
    return;
  }
  const { navigator } = core;
  // `accountNumberOf` can yield the number of `unknownContract`, which stands for no account and
  // must not reach a payment screen.
  const accountNumber = accountNumberOf(card.contract.contractInfo);
  // Without a number, another account would be paid for.
  if (accountNumber === unknownContract.contractNumber) return;
  if (card.product === 'lumar') {
    const { contractInfo } = card.contract;
    void navigator.pushTyped(Screens.LumarRepayScreen, { arguments: { contractInfo } });
  } else if (card.product === 'emi') {
    void navigator.pushTyped(SelfServiceScreens.InstallmentDetailScreen, { arguments: { accountNumber } });
  } else {
    void openRepayment(core, { contractType: 'rel', relContract: toAccount(card, accountNumber) });
  }
}

/**
 * Flattens a loan card for `repayLoan`. The amount goes in as a bare value, so the caller passes
 * its currency separately.
 */
function toLoanContract({ product, contract }: LoanCardState) {
  const goods = { productName: loanLabel(contract), productImageUrl: contract.productImageUrl };
  return {
    contractNumber: contract.contractInfo.contractNumber,
    contractType: product,
    loanType: product,
    contractStatus: contract.contractInfo.contractStatus,
    dueDate: contract.dueDate,
    dueAmount: contract.dueAmount.value,
    ...(product === 'mobile' && goods),
  };
}

/**
 * Used for `creditCard`, `vastro`, `bnpl` and `payLater`. The status comes from the contract for a
 * credit card and from the account for the rest. The card knows a single due amount, which fills
 * both the minimum and the total.
 */
function toAccount({ product, contract }: RevolvingCardState, accountNumber: string) {
  const { contractInfo, dueAmount, dueDate } = contract;
  return {
    accountNumber,
    contractType: product,
    contractStatus: product === 'creditCard' ? contractInfo.contractStatus : contractInfo.accountStatus,
    currency: contractInfo.currency,
    minimumDueAmount: dueAmount,
    totalAmountDue: dueAmount,
    dueDate,
  };
}

function track({ di }: SarvoCore, { product, contract }: FinancialCardState): void {
  const tracking = di.get(SelfServiceTrackingServiceToken);
  const { contractNumber } = contract.contractInfo;
  switch (product) {
    case 'creditCard':
      void tracking.trackCreditCardDashboardRepayClick(contractNumber);
      void tracking.trackCreditCarRepayCardsClick(contractNumber);
      break;
    case 'emi':
      di.get(TiroTrackingServiceToken).trackClickEvent({
        category: 'user_action_dashboard',
        label: 'payment_due_in',
      });
      break;
    case 'payLater':
      break;
    case 'bnpl':
      void tracking.trackBnplRepayClick(contractNumber);
      break;
    // Takes `vastro`, `lumar`, `cash` and `mobile`. A `vastro` tap sends two events, the general
    // one and the one it shares with `bnpl`.
    default:
      void tracking.trackFinancialCardRepayClick(contractNumber, product);
      if (product === 'vastro') void tracking.trackBnplRepayClick(contractNumber);
  }
}
