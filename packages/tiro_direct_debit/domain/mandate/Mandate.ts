import type { Decimal } from 'decimal.js';
import type { DdmLoanType } from 'selfcareapi/directDebit';
import type { BankDetailsModel } from '../finder/BankDetailsModel.ts';

/** The account that instalments are collected from. What belongs together stays together. */
export interface MandateAccount {
  readonly holderName: string;
  readonly accountNumber: string;
  readonly branch: BankDetailsModel;
}

/** What the lender may collect for a contract, and how. Dates are texts: "31/12/2099". */
export interface Mandate {
  readonly contractNumber: string;
  readonly status: string | undefined;
  readonly loan: MandateLoan | undefined;
  readonly startDate: string | undefined;
  readonly endDate: string;
  readonly frequency: string | undefined;
  readonly purpose: string | undefined;
  readonly corporateName: string;
  readonly utilityNumber: string | undefined;
  /** The account that the lender knows of, as far as it does. */
  readonly known: KnownAccount;
}

interface MandateLoan {
  readonly type: DdmLoanType;
  readonly instalment: Decimal;
  /** The most that is collected at once. */
  readonly maxAmount: Decimal;
}

interface KnownAccount {
  readonly holderName: string;
  readonly accountNumber: string;
  readonly ifsc: string;
  readonly branchCode?: string | undefined;
  readonly micr?: string | undefined;
}

/** The bank has agreed to these, or is about to. */
export const isSetUp = ({ status }: Mandate): boolean =>
  status === 'APPROVED' || status === 'CONFIRMATION_PENDING';
