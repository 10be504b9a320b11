import type { DateTime } from 'sarvo_shared_core';

export type DeliveryStatus =
  | 'readyForDelivery'
  | 'deliveredUnsuccessfully'
  | 'deliveredSuccessfully'
  | 'returnedUnsuccessfully'
  | 'returnedSuccessfully';

/** By the courier's codes. */
export const deliveryStatuses: ReadonlyMap<string | undefined, DeliveryStatus> = new Map([
  ['70', 'readyForDelivery'],
  ['91', 'deliveredUnsuccessfully'],
  ['100', 'deliveredSuccessfully'],
  ['161', 'returnedUnsuccessfully'],
  ['170', 'returnedSuccessfully'],
]);

/** The way of a plastic card to its holder. Without a status, the courier doesn't have it yet. */
export interface CardDelivery {
  readonly status: DeliveryStatus | undefined;
  readonly shippedAt: DateTime | undefined;
  readonly trackingNumber: string;
  readonly courier: string;
  readonly address: string;
  /** As the courier lists them: the latest first. */
  readonly steps: readonly DeliveryStep[];
}

export interface DeliveryStep {
  readonly status: DeliveryStatus | undefined;
  readonly at: DateTime | undefined;
  readonly location: string;
  readonly note: string;
}
