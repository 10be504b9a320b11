import type { ScreenArguments } from 'sarvo_core';
import type { ContractInfo, ContractType } from '../contracts/Contract.ts';
import type { LumarDrawdownData } from '../products/lumar.ts';
import type { VastroTransaction } from '../products/vastro.ts';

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

export interface CelOverviewRouteArgs extends ScreenArguments {
  readonly contractNumber: string;
  readonly contractType: ContractType;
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

export interface VastroTransactionsDetailRouteArguments extends ContractsRouteArgs {
  readonly transaction: VastroTransaction;
}

/** For the screens of a Lumar credit line. */
export interface LumarRouteArguments extends ScreenArguments {
  readonly contractInfo: ContractInfo;
}

export interface LumarWithdrawalSummaryScreenArguments extends ScreenArguments {
  readonly data: LumarDrawdownData;
}

export interface LumarWithdrawalConfirmationScreenArguments extends LumarRouteArguments {
  readonly data: LumarDrawdownData;
}

/** For the set-up of a direct debit. */
export interface DirectDebitDetailsRouteArguments extends ScreenArguments {
  readonly contractNumber: string;
}
