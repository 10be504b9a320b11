import type { ScreenArguments } from 'sarvo_core';
import type { ContractType } from '../contracts/Contract.ts';

/** For the screens of an account: contracts, statements, instalments and transactions. */
export interface ContractsRouteArgs extends ScreenArguments {
  readonly accountNumber: string;
  /** One loan of an account that holds several. */
  readonly loanCode?: string | undefined;
}

export interface LoanContractsRouteArgs extends ContractsRouteArgs {
  readonly contractType?: ContractType | undefined;
  /** What was bought with the loan, for analytics. */
  readonly productLabel?: string | undefined;
}

/** For the detail screen of any product. */
export interface ContractDetailRouteArgs extends ScreenArguments {
  readonly contractNumber: string;
  readonly fromDeepLink: boolean;
}

export interface CardsListManagementRouteArgs extends ScreenArguments {
  readonly contractNumber: string;
  /** The card that is shown first. */
  readonly pcid?: string | undefined;
  /** The contract is known to be there; one that was only just signed is waited for. */
  readonly fromCardDetail: boolean;
}

/** For a document that lies anywhere. */
export interface PdfFullScreenArgument extends ScreenArguments {
  /** A path alone is one on the lender's web site. */
  readonly url: string;
  readonly title: string;
  /** The customer can agree to it. */
  readonly showAgreeButton?: boolean;
}

/** For the set-up of a direct debit. */
export interface DirectDebitDetailsRouteArguments extends ScreenArguments {
  readonly contractNumber: string;
}
