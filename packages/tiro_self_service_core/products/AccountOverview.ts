/*
 * Gives account dashboards a common shape, in which the name parts must be present while the start
 * date and the amount due may be undefined.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime, FullNameData } from 'sarvo_shared_core';
import type { AccountStatus, ContractStatus } from 'tiro_domain';

/** What the dashboards of all accounts show. */
export interface AccountOverview extends Required<FullNameData> {
  readonly contractStatus: ContractStatus;
  readonly accountStatus: AccountStatus;
  readonly currency: string;
  readonly startDate?: DateTime | undefined;
  readonly isBlocked: boolean;
  readonly totalAmountDue?: Decimal | undefined;
}
