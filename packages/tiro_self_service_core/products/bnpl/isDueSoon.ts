import type { Decimal } from 'decimal.js';
import { type DateTime, epochMilliseconds, midnight } from 'sarvo_shared_core';

interface Bill {
  readonly dueAmount?: Decimal | undefined;
  readonly dueDate?: DateTime | undefined;
}

/** A bill that was paid keeps its day, but nothing is due then. */
export const isDueSoon = ({ dueAmount, dueDate }: Bill, now: number): boolean =>
  dueDate !== undefined && epochMilliseconds(midnight(dueDate)) >= now && !dueAmount?.isZero();
