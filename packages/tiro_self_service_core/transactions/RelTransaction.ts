import type { DateTime } from 'sarvo_shared_core';

/** What the histories of all accounts list. */
export interface RelTransaction {
  readonly id: string;
  readonly date: DateTime;
  /** By this it is sorted among others, where not by `date`. */
  readonly sortedAt?: DateTime | undefined;
  /** An authorisation is pending: a shop has asked for the amount, and not collected it yet. */
  readonly transactionType?: 'authorization' | 'transaction';
}

/** What is pending and what is booked are numbered apart: one number may stand for two purchases. */
export const transactionKey = ({ transactionType, id }: RelTransaction): string => `${transactionType} ${id}`;
