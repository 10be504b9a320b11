// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * A message without values is a plain string property, and one that takes values is a method with
 * one Text per value. An interface leaves nothing behind at run time, so accessor cannot learn
 * from it which names are methods. That is why the eight method names are listed again under
 * operations below. A message that gains or loses its values has to change in both places.
 */
interface Messages {
  readonly tiroEvoucherCategoryDetailsShopByMerchant: string;
  readonly tiroEvoucherCheckRecentVoucher: string;
  tiroEvoucherCheckoutAvailable(value1: Text): string;
  tiroEvoucherCheckoutPay(value1: Text): string;
  readonly tiroEvoucherCheckoutPayWith: string;
  readonly tiroEvoucherCheckoutRefusedText: string;
  readonly tiroEvoucherCheckoutRefusedTitle: string;
  readonly tiroEvoucherCheckoutTooLittle: string;
  readonly tiroEvoucherClearAll: string;
  readonly tiroEvoucherCommonErrorSubTitle: string;
  readonly tiroEvoucherCommonErrorTitle: string;
  readonly tiroEvoucherDetailsMerchantDetails: string;
  readonly tiroEvoucherDetailsPurchaseVoucherButton: string;
  readonly tiroEvoucherDetailsScreenTitle: string;
  readonly tiroEvoucherDetailsViewParticipatingBranchesButton: string;
  readonly tiroEvoucherDetailsVoucherDetails: string;
  readonly tiroEvoucherDetailsVoucherRelatedProduct: string;
  /**
   * Read through the sorts table in EVoucherCategoryDetailsScreen, as tiroEvoucherNewest is, so a
   * new name here must be carried over to that table.
   */
  readonly tiroEvoucherDiscountHighestToLowest: string;
  /**
   * The percent sign comes with the value: EVoucherDetailsScreen passes "20%" for a discount of
   * 20. A sign in the catalogue text as well would show twice.
   */
  tiroEvoucherFormattedDiscountRate(value1: Text): string;
  /**
   * Takes a number of days and not a date, whatever the name says: EVoucherDetailsScreen passes
   * String(validDays), so 30 days arrive as "30".
   */
  tiroEvoucherFormattedExpiredDate(value1: Text): string;
  /**
   * EVoucherIntroScreen puts this key together from "tiroEvoucherIntro" and "ChooseAProduct", so a
   * search for the full name misses that use. The same goes for tiroEvoucherIntroClaim and
   * tiroEvoucherIntroReviewOrderAndPay.
   */
  readonly tiroEvoucherIntroChooseAProduct: string;
  readonly tiroEvoucherIntroClaim: string;
  readonly tiroEvoucherIntroContentTitle: string;
  readonly tiroEvoucherIntroHeadingSubtitle: string;
  readonly tiroEvoucherIntroHeadingTitle: string;
  readonly tiroEvoucherIntroProceedButtonTitle: string;
  readonly tiroEvoucherIntroRedeemInTheMerchants: string;
  readonly tiroEvoucherIntroReviewOrderAndPay: string;
  readonly tiroEvoucherIntroReviewOrderInformation: string;
  readonly tiroEvoucherIntroScreenTitle: string;
  readonly tiroEvoucherIntroSelectAMerchant: string;
  /**
   * Read by accountMenuRow straight from L10nTiroEvoucher, outside a component and so without
   * useL10n.
   */
  readonly tiroEvoucherMenuTitle: string;
  readonly tiroEvoucherMerchant: string;
  /**
   * Both values have the same type, so the compiler accepts them in either order. The caller has
   * to keep to the order the catalogues expect, here and in tiroEvoucherVoucherFoundedFor.
   */
  tiroEvoucherMerchantFoundedFor(value1: Text, value2: Text): string;
  readonly tiroEvoucherMyVoucher: string;
  readonly tiroEvoucherMyVoucherExpired: string;
  readonly tiroEvoucherMyVoucherOnlyKeep30Days: string;
  readonly tiroEvoucherMyVoucherScreenTitle: string;
  readonly tiroEvoucherMyVoucherValid: string;
  readonly tiroEvoucherNewest: string;
  readonly tiroEvoucherNoPaymentMenthodContent: string;
  readonly tiroEvoucherNoPaymentMenthodHeading: string;
  readonly tiroEvoucherNoPaymentMenthodTitle: string;
  readonly tiroEvoucherNoRecentSearchTitle: string;
  readonly tiroEvoucherNoSearchHistoryContent: string;
  readonly tiroEvoucherNoSearchHistoryTitle: string;
  readonly tiroEvoucherNoVoucherScreenHeadingContent: string;
  readonly tiroEvoucherNoVoucherScreenHeadingTitle: string;
  readonly tiroEvoucherNoVoucherScreenTitle: string;
  readonly tiroEvoucherNotAvailableContinueShopping: string;
  readonly tiroEvoucherNotAvailableSubtitle: string;
  readonly tiroEvoucherNotAvailableTitle: string;
  readonly tiroEvoucherPaymentSummaryDetailsBackToMyVouchersButton: string;
  readonly tiroEvoucherPaymentSummaryDetailsClose: string;
  readonly tiroEvoucherPaymentSummaryDetailsCopiedSuccessfully: string;
  readonly tiroEvoucherPaymentSummaryDetailsDoneButton: string;
  readonly tiroEvoucherPaymentSummaryDetailsHeaderSubtitle: string;
  readonly tiroEvoucherPaymentSummaryDetailsHeaderTitle: string;
  readonly tiroEvoucherPaymentSummaryDetailsOpenSettings: string;
  readonly tiroEvoucherPaymentSummaryDetailsPoweredBySharetreats: string;
  readonly tiroEvoucherPaymentSummaryDetailsRequestPermissionSavePhotoAndroid: string;
  readonly tiroEvoucherPaymentSummaryDetailsRequestPermissionSavePhotoIos: string;
  readonly tiroEvoucherPaymentSummaryDetailsSaveCodeAsScreenshot: string;
  readonly tiroEvoucherPaymentSummaryDetailsSavedFailed: string;
  readonly tiroEvoucherPaymentSummaryDetailsSavedSuccessfully: string;
  readonly tiroEvoucherPaymentSummaryDetailsStep1: string;
  readonly tiroEvoucherPaymentSummaryDetailsStep1Body: string;
  readonly tiroEvoucherPaymentSummaryDetailsStep2: string;
  readonly tiroEvoucherPaymentSummaryDetailsStep2Body: string;
  readonly tiroEvoucherPaymentSummaryDetailsStep3: string;
  readonly tiroEvoucherPaymentSummaryDetailsStep3Body: string;
  readonly tiroEvoucherPaymentSummaryDetailsViewParticipatingBranches: string;
  readonly tiroEvoucherPaymentSummaryDetailsYourVoucherCode: string;
  readonly tiroEvoucherPaymentSummaryMobileNumber: string;
  readonly tiroEvoucherPaymentSummaryOrderDetails: string;
  readonly tiroEvoucherPrice: string;
  readonly tiroEvoucherPriceHighestToLowest: string;
  readonly tiroEvoucherPriceLowestToHighest: string;
  readonly tiroEvoucherRedemptionPlacesTitle: string;
  /**
   * Takes a value, unlike tiroEvoucherDiscountHighestToLowest. The sorts table in
   * EVoucherCategoryDetailsScreen hands its entries on as finished labels, so this key placed
   * there would give a chip a function instead of a string.
   */
  tiroEvoucherSavingsAmountHighestToLowest(value1: Text): string;
  readonly tiroEvoucherSearch: string;
  readonly tiroEvoucherSearchHint: string;
  readonly tiroEvoucherSearchHistory: string;
  readonly tiroEvoucherSelectCategoryHeading: string;
  readonly tiroEvoucherSortBy: string;
  readonly tiroEvoucherThatsAllForNow: string;
  tiroEvoucherValidUntil(value1: Text): string;
  readonly tiroEvoucherValidationErrorScreenBackToHome: string;
  readonly tiroEvoucherValidationErrorScreenMainHeadingContent: string;
  readonly tiroEvoucherValidationErrorScreenMainHeadingContractInvalidContent: string;
  readonly tiroEvoucherValidationErrorScreenMainHeadingTitle: string;
  readonly tiroEvoucherValidationErrorScreenTitle: string;
  readonly tiroEvoucherViewAll: string;
  readonly tiroEvoucherVoucher: string;
  readonly tiroEvoucherVoucherDashboardScreenName: string;
  tiroEvoucherVoucherFoundedFor(value1: Text, value2: Text): string;
}

/**
 * The one accessor for this package's texts. The screens pass it to useL10n, while the menu row
 * reads a property of it directly. The type argument gives callers checked names, and the object
 * gives accessor what it needs at run time.
 */
export const L10nTiroEvoucher = accessor<Messages>({
  package: 'tiro_evoucher',
  operations: [
    'tiroEvoucherCheckoutAvailable',
    'tiroEvoucherCheckoutPay',
    'tiroEvoucherFormattedDiscountRate',
    'tiroEvoucherFormattedExpiredDate',
    'tiroEvoucherMerchantFoundedFor',
    'tiroEvoucherSavingsAmountHighestToLowest',
    'tiroEvoucherValidUntil',
    'tiroEvoucherVoucherFoundedFor',
  ],
  catalogues: {
    // Each entry is a function around a dynamic import, so a catalogue is loaded when its entry is
    // called and not along with this module. The paths are written out in full because bundlers
    // find such files by reading the literal.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    // PH has this one entry, where VN, ID and IN each have a local language beside English.
    en_PH: () => import('./en_PH.json'),
  },
});
