import type { DateTime } from 'sarvo_shared_core';

/** Whether points came or went. */
export type PointsKind = 'earning' | 'spending';

/** What changed the points of a card contract. */
export interface CardTransaction {
  readonly id: string;
  /** Its place in the reply. Several may have one `id`, such as two charge backs of a purchase. */
  readonly place: number;
  readonly kind: PointsKind | undefined;
  /** Below zero where there are fewer points since. */
  readonly points: number;
  readonly at: DateTime;
  /** What the card was used for: "POS". */
  readonly eventType: string;
  /** The money that was paid, or that came back for the points. */
  readonly eventAmount: number;
}

/** Points that were given for money just now, one for one. */
export const redemptionOf = (points: number, at: DateTime): CardTransaction => ({
  id: '',
  place: 0,
  kind: 'spending',
  points: -points,
  at,
  eventType: '',
  eventAmount: points,
});

/** The smallest number of points that can be redeemed. */
export const fewestPoints = 100_000;
/** Points are redeemed by the thousand. */
export const pointsStep = 1000;

export const redeemable = (available: number): number => Math.floor(available / pointsStep) * pointsStep;
