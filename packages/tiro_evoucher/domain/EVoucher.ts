import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';

export interface EVoucherMerchant {
  readonly id: string;
  readonly name: string;
  /** Empty where there is no picture. */
  readonly imageUrl: string;
}

export interface EVoucherProduct {
  readonly id: string;
  readonly name: string;
  readonly merchant: EVoucherMerchant;
  readonly imageUrl: string;
  readonly price: Decimal;
  /** What the merchant takes it for. */
  readonly value?: Decimal;
  /** Counted from the purchase. */
  readonly validDays?: number;
}

export interface EVoucherDetail extends EVoucherProduct {
  readonly description: string;
  readonly terms: readonly string[];
  readonly related: readonly EVoucherProduct[];
}

export interface EVoucherCategoryGroup {
  readonly id: string;
  readonly name: string;
  readonly imageUrl: string;
  /** A few to begin with. */
  readonly products: readonly EVoucherProduct[];
}

export type EVoucherSortByOption = 'newest' | 'discountAmount';

/** What a list of vouchers is about. */
export interface EVoucherFilter {
  readonly categoryGroupId?: string;
  readonly merchantId?: string;
  readonly sort?: EVoucherSortByOption;
  /** What the customer searches for. */
  readonly text?: string;
}

export interface EVoucherPurchased {
  readonly id: string;
  readonly product: EVoucherProduct;
  /** Whoever knows it can use the voucher. */
  readonly code: string;
  readonly purchasedAt: DateTime;
  readonly validTo: DateTime;
  readonly isExpired: boolean;
}

/** In whole percent; 0 where nothing is saved. */
export const discountOf = ({ price, value }: EVoucherProduct): number =>
  value?.greaterThan(price) ? value.minus(price).dividedBy(value).times(100).round().toNumber() : 0;
