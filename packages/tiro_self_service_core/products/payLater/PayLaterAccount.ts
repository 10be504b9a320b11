/*
 * Types alone: the account requires the shared name fields in full and adds two separate statuses
 * and a block flag.
 */
import type { DateTime, FullNameData } from 'sarvo_shared_core';
import type { AccountStatus, ContractStatus } from 'tiro_domain';

/** A pay-later account as its dashboard shows it. */
export interface PaylaterDetail extends Required<FullNameData> {
  readonly contractStatus: ContractStatus;
  readonly accountStatus: AccountStatus;
  readonly isBlocked: boolean;
}

export interface PaylaterTransaction {
  readonly id: string;
  readonly date: DateTime;
}
