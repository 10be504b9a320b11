import type { DateTime } from 'sarvo_shared_core';

/** A promotion as the list shows it. */
export interface PromotionHeader {
  readonly id: string;
  readonly title: string;
  readonly description: string;
  readonly validFrom?: DateTime | undefined;
  readonly validTo?: DateTime | undefined;
  readonly createdAt?: DateTime | undefined;
  readonly imageUrl: string;
  readonly categoryId: string;
  readonly targetUrl: string;
  readonly enabled: boolean;
}

export interface Promotion extends PromotionHeader {
  readonly subsections: readonly PromotionSubsection[];
  /** Of the button that opens `targetUrl`. */
  readonly ctaBtnText: string;
}

export interface PromotionSubsection {
  readonly title: string;
  readonly description: string;
  readonly imageUrl: string;
}
