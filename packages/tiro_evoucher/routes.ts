import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { VoucherScreens } from './domain/screens.ts';

const shop = () => import('./shop.ts');

export const voucherRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.EVoucherIntroScreen,
    { routeName: 'evoucher/evoucher_intro', bussinesRouteName: 'evoucher_intro' },
    async () => (await shop()).EVoucherIntroScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherDashboardScreen,
    { routeName: 'evoucher/evoucher_dashboard', bussinesRouteName: 'evoucher_dashboard' },
    async () => (await shop()).EVoucherDashboardScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherDetailsScreen,
    { routeName: 'evoucher/evoucher_details', bussinesRouteName: 'evoucher_details' },
    async () => (await shop()).EVoucherDetailsScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherCategoryDetailsScreen,
    { routeName: 'evoucher/evoucher_category_details', bussinesRouteName: 'evoucher_category_details' },
    async () => (await shop()).EVoucherCategoryDetailsScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherSearchScreen,
    { routeName: 'evoucher/evoucher_search' },
    async () => (await shop()).EVoucherSearchScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherMyVoucherScreen,
    { routeName: 'evoucher/evoucher_my_voucher', bussinesRouteName: 'evoucher_my_voucher' },
    async () => (await shop()).EVoucherMyVoucherScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNoVoucherScreen,
    { routeName: 'evoucher/evoucher_no_voucher', bussinesRouteName: 'evoucher_no_voucher' },
    async () => (await shop()).EVoucherNoVoucherScreen,
  ),
  screenRoute(
    VoucherScreens.EvoucherMerchaintListScreen,
    { routeName: 'evoucher/evoucher_merchant_list_screen', bussinesRouteName: 'evoucher_merchant_list' },
    async () => (await shop()).EvoucherMerchaintListScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherCheckoutScreen,
    { routeName: 'evoucher/evoucher_checkout' },
    async () => (await shop()).EVoucherCheckoutScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNoPaymentMenthodScreen,
    { routeName: 'evoucher/evoucher_no_payment_menthod' },
    async () => (await shop()).EVoucherNoPaymentMenthodScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherPaymentSummaryScreen,
    { routeName: 'evoucher/evoucher_payment_summary_screen', bussinesRouteName: 'evoucher_payment_summary' },
    async () => (await shop()).EVoucherPaymentSummaryScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherRedemptionPlaceScreen,
    { routeName: 'evoucher/evoucher_redemption_place_screen' },
    async () => (await shop()).EVoucherRedemptionPlaceScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherCommonErrorScreen,
    { routeName: 'evoucher/evoucher_common_error_screen' },
    async () => (await shop()).EVoucherCommonErrorScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNotAvailableScreen,
    { routeName: 'evoucher/evoucher_not_available', bussinesRouteName: 'evoucher_not_available' },
    async () => (await shop()).EVoucherNotAvailableScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNoResultsFoundScreen,
    { routeName: 'evoucher/evoucher_no_results_found', bussinesRouteName: 'evoucher_no_results_found' },
    async () => (await shop()).EVoucherNoResultsFoundScreen,
  ),
];
