import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { LoanContractOverviewItem } from '../../overview/ContractOverview.ts';

/** What the customer bought with a loan, as exactly as it is known. */
export const loanLabel = ({ commodityDescription, productName }: LoanContractOverviewItem): string =>
  commodityDescription || productName || L10nTiroSelfService.consumerLoan;
