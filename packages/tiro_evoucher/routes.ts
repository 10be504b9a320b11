/*
 * Lists the routes of the voucher screens. Each entry ties a screen's key to its route name and to
 * a loader that hands out the component when called. The loaders share one dynamic import, so the
 * first voucher screen to be opened brings in the module for all of them.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { VoucherScreens } from './domain/screens.ts';

/**
 * Being a function, it defers the import until a route is opened. The module system evaluates a
 * module once and gives later imports the same instance, so calling this for every route does not
 * load the screens again.
 */
const screens = () => import('./presentation/screens.ts');

/**
 * The two names of a route are written out because neither follows from the other: the merchant
 * list has "evoucher/evoucher_merchant_list_screen" beside "evoucher_merchant_list". The search
 * and checkout screens leave bussinesRouteName out altogether. The intro screen's key comes from
 * tiro_domain, the other keys from this package's VoucherScreens. A new screen needs its key, an
 * entry here and an export under the same name from the module that the loaders import.
 */
export const voucherRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.EVoucherIntroScreen,
    { routeName: 'evoucher/evoucher_intro', bussinesRouteName: 'evoucher_intro' },
    async () => (await screens()).EVoucherIntroScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherDashboardScreen,
    { routeName: 'evoucher/evoucher_dashboard', bussinesRouteName: 'evoucher_dashboard' },
    async () => (await screens()).EVoucherDashboardScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherDetailsScreen,
    { routeName: 'evoucher/evoucher_details', bussinesRouteName: 'evoucher_details' },
    async () => (await screens()).EVoucherDetailsScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherCategoryDetailsScreen,
    { routeName: 'evoucher/evoucher_category_details', bussinesRouteName: 'evoucher_category_details' },
    async () => (await screens()).EVoucherCategoryDetailsScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherSearchScreen,
    { routeName: 'evoucher/evoucher_search' },
    async () => (await screens()).EVoucherSearchScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherMyVoucherScreen,
    { routeName: 'evoucher/evoucher_my_voucher', bussinesRouteName: 'evoucher_my_voucher' },
    async () => (await screens()).EVoucherMyVoucherScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNoVoucherScreen,
    { routeName: 'evoucher/evoucher_no_voucher', bussinesRouteName: 'evoucher_no_voucher' },
    async () => (await screens()).EVoucherNoVoucherScreen,
  ),
  screenRoute(
    VoucherScreens.EvoucherMerchaintListScreen,
    { routeName: 'evoucher/evoucher_merchant_list_screen', bussinesRouteName: 'evoucher_merchant_list' },
    async () => (await screens()).EvoucherMerchaintListScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherCheckoutScreen,
    { routeName: 'evoucher/evoucher_checkout' },
    async () => (await screens()).EVoucherCheckoutScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNoPaymentMenthodScreen,
    { routeName: 'evoucher/evoucher_no_payment_menthod', bussinesRouteName: '' },
    async () => (await screens()).EVoucherNoPaymentMenthodScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherPaymentSummaryScreen,
    { routeName: 'evoucher/evoucher_payment_summary_screen', bussinesRouteName: 'evoucher_payment_summary' },
    async () => (await screens()).EVoucherPaymentSummaryScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherRedemptionPlaceScreen,
    { routeName: 'evoucher/evoucher_redemption_place_screen', bussinesRouteName: '' },
    async () => (await screens()).EVoucherRedemptionPlaceScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherCommonErrorScreen,
    { routeName: 'evoucher/evoucher_common_error_screen', bussinesRouteName: '' },
    async () => (await screens()).EVoucherCommonErrorScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNotAvailableScreen,
    { routeName: 'evoucher/evoucher_not_available', bussinesRouteName: 'evoucher_not_available' },
    async () => (await screens()).EVoucherNotAvailableScreen,
  ),
  screenRoute(
    VoucherScreens.EVoucherNoResultsFoundScreen,
    { routeName: 'evoucher/evoucher_no_results_found', bussinesRouteName: 'evoucher_no_results_found' },
    async () => (await screens()).EVoucherNoResultsFoundScreen,
  ),
];
