import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { EVoucherMerchant, EVoucherProduct, EVoucherPurchased } from './EVoucher.ts';

/** The vouchers of a category or of a merchant. */
export interface EVoucherCategoryDetailsRouteArgs extends ScreenArguments {
  readonly title: string;
  readonly categoryGroupId?: string;
  readonly merchantId?: string;
}

export interface EVoucherDetailsRouteArgs extends ScreenArguments {
  readonly voucherId: string;
}

export interface EVoucherCheckoutRouteArgs extends ScreenArguments {
  readonly voucher: EVoucherProduct;
}

export interface EVoucherPaymentSummaryRouteArgs extends ScreenArguments {
  readonly purchased: EVoucherPurchased;
  /** The customer has paid a moment ago. */
  readonly isNew: boolean;
}

export interface EVoucherMyVoucherRouteArgs extends ScreenArguments {
  /** What the customer has paid for a moment ago: the lender may not list it yet. */
  readonly bought?: EVoucherPurchased;
}

const screen = screensOf('TiroEVoucher');

/** Those that only this package opens. */
export const VoucherScreens = {
  EVoucherDashboardScreen: screen('EVoucherDashboardScreen'),
  EVoucherCategoryDetailsScreen: screen<EVoucherCategoryDetailsRouteArgs>('EVoucherCategoryDetailsScreen'),
  EvoucherMerchaintListScreen: screen('EvoucherMerchaintListScreen'),
  EVoucherSearchScreen: screen('EVoucherSearchScreen'),
  EVoucherDetailsScreen: screen<EVoucherDetailsRouteArgs>('EVoucherDetailsScreen'),
  EVoucherRedemptionPlaceScreen: screen<EVoucherDetailsRouteArgs>('EVoucherRedemptionPlaceScreen'),
  /** Closes with it where the voucher can't be bought any more, at least not at this price. */
  EVoucherCheckoutScreen: screen<EVoucherCheckoutRouteArgs, 'notAvailable'>('EVoucherCheckoutScreen'),
  EVoucherPaymentSummaryScreen: screen<EVoucherPaymentSummaryRouteArgs>('EVoucherPaymentSummaryScreen'),
  EVoucherMyVoucherScreen: screen<EVoucherMyVoucherRouteArgs | undefined>('EVoucherMyVoucherScreen'),
  EVoucherNoVoucherScreen: screen('EVoucherNoVoucherScreen'),
  EVoucherNoPaymentMenthodScreen: screen('EVoucherNoPaymentMenthodScreen'),
  EVoucherNotAvailableScreen: screen('EVoucherNotAvailableScreen'),
  EVoucherCommonErrorScreen: screen('EVoucherCommonErrorScreen'),
  EVoucherNoResultsFoundScreen: screen('EVoucherNoResultsFoundScreen'),
} as const;

/** Opens the vouchers of a merchant. */
export const vouchersOf = ({ id, name }: EVoucherMerchant): EVoucherCategoryDetailsRouteArgs => ({
  title: name,
  merchantId: id,
});
