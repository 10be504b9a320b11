/*
 * Declares the shape of a credit-card account and of the card inside it; there is no code here
 * that runs. The account joins the fields common to the products' accounts with a few taken
 * straight from the back-end's reply type, so a change of those in the API shows up here at
 * compile time.
 */
import type { Decimal } from 'decimal.js';
import type { CreditCardOverviewDetailResponse } from 'selfcareapi/creditCard';
import type { AccountOverview } from '../AccountOverview.ts';

type CreditCardStatus =
  | 'unconfirmed'
  | 'created'
  | 'reserved'
  | 'inactive'
  | 'renewed'
  | 'active'
  | 'blocked'
  | 'detain'
  | 'stolen'
  | 'lost'
  | 'cancelled'
  | 'unsupportedInCurrentVersion';

/** The card of a credit-card account. */
export interface CreditCardData {
  readonly pcid?: string | undefined;
  /** Why the card is blocked, as a code. */
  readonly activeBlock?: string | undefined;
  /**
   * May be missing, like the card's other fields, so a reader has to handle undefined as well as
   * the listed values.
   */
  readonly cardStatus?: CreditCardStatus | undefined;
  readonly isVirtual?: boolean | undefined;
  readonly readyForActivation?: boolean | undefined;
  readonly maskedCardNumber?: string | undefined;
}

/** A credit-card account as its dashboard shows it. */
export interface CreditCardOverviewDetailData
  extends AccountOverview,
    Pick<
      CreditCardOverviewDetailResponse,
      | 'overduePaymentAlert'
      | 'minimumAmountDue'
      | 'outstandingPeriodAmount'
      | 'outstandingBalance'
      | 'recommendedPaymentDate'
    > {
  /**
   * A Decimal, so it is calculated with and compared through its methods and not with operators
   * such as + or ===.
   */
  readonly availableLimit: Decimal;
  readonly totalLimit: Decimal;
  readonly isTerminated: boolean;
  readonly creditCardData: CreditCardData;
  /**
   * Undefined means that eligibility is not known, which differs from an explicit false.
   */
  readonly repaymentEligible?: boolean | undefined;
}
