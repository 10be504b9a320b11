/*
 * Lists the card and loyalty screens as routes, each with a loader that imports its module only
 * when called. Routes built by cardRoute also bring a register step, which puts the shared card
 * state into the locator. The management route brings a wider step that registers products as
 * well, while the loyalty, PDF and link routes name none. Loaders stand as constants above two
 * exported lists: callRoutes for the video call, cardsRoutes for the other screens.
 */
import { type SarvoRoute, type ServiceLocator, screenRoute, screenRoutesWith } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { CardsScreens } from './domain/screens.ts';

/**
 * Answers the function registerCards without calling it, since no locator is at hand here. The
 * import is dynamic, so reading the list of routes does not by itself load the storage and
 * repository code behind it. Asking for it again is harmless: the module is loaded once, and
 * registerCards returns early when its tokens are there.
 */
const register = async () => (await import('./registerCards.ts')).registerCards;
/** The cards of a contract that was only just signed are waited for. */
const registerWithContracts = async () => {
  // The two modules are fetched side by side, not in turn. If either import fails, the whole step
  // rejects before anything is registered.
  const [registerCards, { registerProducts }] = await Promise.all([
    register(),
    import('tiro_self_service_core/wait'),
  ]);
  // Nothing is awaited from here on: with both modules in hand, the two registrations run in one
  // go on the locator they are given.
  return (locator: ServiceLocator) => {
    registerProducts(locator);
    // Does nothing if another card route has registered the cards before. That is why
    // registerProducts is called beside it and not from within: inside, it would be skipped
    // whenever a screen such as 'cards/limit/limits' had been opened first.
    registerCards(locator);
  };
};
/** Analytics hear only of screens that have a name for them. */
const unnamed = { bussinesRouteName: '' };
/**
 * Carries the options that card routes have in common, so a route below states only what is its
 * own. 'cards/delivery_tracking', for one, gives no bussinesRouteName and relies on this preset. A
 * route made with screenRoute gets neither the name nor the register step, and has to state what
 * it needs.
 */
const cardRoute = screenRoutesWith({ ...unnamed, register });

/**
 * Kept as a function, so that the import starts when a route is opened and not when this list is
 * read. Later calls get the same module again. The results for a blocked card and for e-commerce
 * come from here too.
 */
const management = () => import('./presentation/management/screens.ts');
/**
 * The first activation and the renewal share this module, including their screens for too many
 * attempts. The renewal's route names do not follow one pattern: some begin with
 * 'cards/activation', others with 'cards/renew/activation'.
 */
const activation = () => import('./presentation/activation/screens.ts');
/**
 * The route names begin with 'cards/activation/pin', but the screens come from this module and not
 * from the activation one.
 */
const pin = () => import('./presentation/pin/screens.ts');
/**
 * Serves the overview of limits and the introduction directly, and the screens for setting a limit
 * through setLimit and limitSet below.
 */
const limits = () => import('./presentation/limits/screens.ts');
/**
 * Only callRoutes uses it; no entry of cardsRoutes leads to these screens.
 */
const kyc = () => import('./presentation/kyc/screens.ts');
/**
 * Replacement, issuance and delivery tracking share this module, so its screens.ts has to export
 * the tracking screen along with those for orders.
 */
const servicing = () => import('./presentation/orders/screens.ts');
/**
 * One component serves two routes, 'cards/replacement/choose_cancel_type' and
 * 'cards/virtual_card_replacement'. A change to CardOrderScreen therefore shows in both.
 */
const order = async () => (await servicing()).CardOrderScreen;
/**
 * The counterpart of order: the result routes of both ways end in the same CardOrderedScreen,
 * though analytics get a different name for each.
 */
const ordered = async () => (await servicing()).CardOrderedScreen;
/**
 * Its routes are made with screenRoute and no register step, so these screens can't count on
 * registerCards having run. The PDF viewer stands among them in the list, but is loaded from
 * tiro_self_service_core.
 */
const loyalty = () => import('./presentation/loyalty/screens.ts');
/**
 * Serves the last two routes, which spread unnamed themselves because screenRoute has no preset.
 */
const links = () => import('./presentation/links/screens.ts');
/**
 * Shared by four routes: the amounts for ATM, POS and CNP, and the ATM usage. The loader passes on
 * nothing that tells them apart; here they differ only in their screen type and route name.
 */
const setLimit = async () => (await limits()).SetLimitScreen;
/**
 * Shared by three success routes, for ATM, POS and CNP. The ATM usage limit has a route for
 * setting it, but no success route of its own in this list.
 */
const limitSet = async () => (await limits()).LimitSetScreen;

/** A video call opens a card for payments abroad. */
export const callRoutes: readonly SarvoRoute[] = [
  cardRoute(
    CardsScreens.KycIntroScreen,
    { routeName: 'cards/kyc/intro', bussinesRouteName: 'enable_international_card_usage_intro' },
    async () => (await kyc()).KycIntroScreen,
  ),
  cardRoute(
    CardsScreens.KycGuidelineScreen,
    { routeName: 'cards/kyc/guideline', bussinesRouteName: 'guidelines_before_video_kyc' },
    async () => (await kyc()).KycGuidelineScreen,
  ),
  cardRoute(
    CardsScreens.KycWaitingScreen,
    { routeName: 'cards/kyc/waiting', bussinesRouteName: 'after_video_kyc_loading_result' },
    async () => (await kyc()).KycWaitingScreen,
  ),
  cardRoute(
    CardsScreens.KycSuccessResultScreen,
    { routeName: 'cards/kyc/success', bussinesRouteName: 'after_video_kyc_successful_result' },
    async () => (await kyc()).KycSuccessResultScreen,
  ),
  cardRoute(
    CardsScreens.KycUndecidedResultScreen,
    { routeName: 'cards/kyc/undecided', bussinesRouteName: 'after_video_kyc_unsuccessful_result' },
    async () => (await kyc()).KycUndecidedResultScreen,
  ),
  cardRoute(
    CardsScreens.KycErrorScreen,
    { routeName: 'cards/kyc/error', bussinesRouteName: 'before_video_kyc_result_error_encountered' },
    async () => (await kyc()).KycErrorScreen,
  ),
  cardRoute(
    CardsScreens.KycAgentBusyScreen,
    { routeName: 'cards/kyc/agent_busy', bussinesRouteName: 'before_video_kyc_result_agent_is_busy' },
    async () => (await kyc()).KycAgentBusyScreen,
  ),
  cardRoute(
    CardsScreens.KycCommonErrorScreen,
    { routeName: 'cards/kyc/common_error', bussinesRouteName: 'after_video_kyc_error_encountered' },
    async () => (await kyc()).KycCommonErrorScreen,
  ),
];

/**
 * Two entries, the management and the deeplink waiting screen, are keyed by Screens from
 * tiro_domain; the others use this package's CardsScreens. A bussinesRouteName need not be unique:
 * 'cards/activation/result' and 'cards/activation/vcc_result' both report
 * 'credit_card_activation_success', so that name alone doesn't tell which of them was shown. The
 * names of routes and the loaders are independent of each other, so moving a screen to another
 * module changes only its loader.
 */
export const cardsRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.CardsManagementScreen,
    {
      register: registerWithContracts,
      routeName: 'cards/management',
      bussinesRouteName: 'credit_card_manage_card',
    },
    async () => (await management()).CardsManagementScreen,
  ),
  cardRoute(
    CardsScreens.CardBlockedDeadEndScreen,
    { routeName: 'cards/blocked', bussinesRouteName: 'credit_card_blocked' },
    async () => (await management()).CardBlockedDeadEndScreen,
  ),
  cardRoute(
    CardsScreens.ECommerceSuccessfullyResultScreen,
    { routeName: 'cards/ecommerce_successfully_result', bussinesRouteName: 'credit_card_ecommerce_success' },
    async () => (await management()).ECommerceSuccessfullyResultScreen,
  ),

  cardRoute(
    CardsScreens.CardsActivationIntroScreen,
    { routeName: 'cards/activation/intro', bussinesRouteName: 'credit_card_activation_intro' },
    async () => (await activation()).CardsActivationIntroScreen,
  ),
  cardRoute(
    CardsScreens.CardsVccActivationIntroScreen,
    { routeName: 'cards/activation/vcc_intro', bussinesRouteName: 'credit_card_activation_intro_vcc' },
    async () => (await activation()).CardsVccActivationIntroScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationIntroRenewScreen,
    { routeName: 'cards/activation/intro_renew', bussinesRouteName: 'credit_card_activation_intro_renew' },
    async () => (await activation()).CardsActivationIntroRenewScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationScreen,
    { routeName: 'cards/activation', bussinesRouteName: 'credit_card_activation_enter_last_digits' },
    async () => (await activation()).CardsActivationScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationRenewScreen,
    { routeName: 'cards/activation/activation_renew', bussinesRouteName: 'credit_card_activation_renew' },
    async () => (await activation()).CardsActivationRenewScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationMaxAttemptScreen,
    { routeName: 'cards/activation/max_attempt', bussinesRouteName: 'credit_card_activation_max_attempt' },
    async () => (await activation()).CardsActivationMaxAttemptScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationNotAllowedScreen,
    { routeName: 'cards/activation/not_allowed', bussinesRouteName: 'credit_card_activation_not_allowed' },
    async () => (await activation()).CardsActivationNotAllowedScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationMaxAttemptRenewScreen,
    { routeName: 'cards/renew/activation/max_attempt' },
    async () => (await activation()).CardsActivationMaxAttemptRenewScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationMaxAttemptCallServiceScreen,
    { routeName: 'cards/renew/activation/max_attempt/call_service' },
    async () => (await activation()).CardsActivationMaxAttemptCallServiceScreen,
  ),
  cardRoute(
    CardsScreens.ActivationResultScreen,
    { routeName: 'cards/activation/result', bussinesRouteName: 'credit_card_activation_success' },
    async () => (await activation()).ActivationResultScreen,
  ),
  cardRoute(
    CardsScreens.CardsVccActivationResultScreen,
    { routeName: 'cards/activation/vcc_result', bussinesRouteName: 'credit_card_activation_success' },
    async () => (await activation()).CardsVccActivationResultScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationPinScreen,
    { routeName: 'cards/activation/pin', bussinesRouteName: 'credit_card_pin_change' },
    async () => (await pin()).CardsActivationPinScreen,
  ),
  cardRoute(
    CardsScreens.CardsActivationPinSuccessScreen,
    { routeName: 'cards/activation/pin/success', bussinesRouteName: 'credit_card_pin_change_success' },
    async () => (await pin()).CardsActivationPinSuccessScreen,
  ),
  cardRoute(
    CardsScreens.CardsSpendingLimitIntroScreen,
    { routeName: 'cards/spending_limit/card_spending_limit_intro' },
    async () => (await limits()).CardsSpendingLimitIntroScreen,
  ),
  cardRoute(
    CardsScreens.CardsLimitScreen,
    { routeName: 'cards/limit/limits', bussinesRouteName: 'credit_card_limit' },
    async () => (await limits()).CardsLimitScreen,
  ),
  cardRoute(
    CardsScreens.SetAtmAmountLimitScreen,
    { routeName: 'cards/spending_limit/set_atm_amount_limit' },
    setLimit,
  ),
  cardRoute(
    CardsScreens.SetPosAmountLimitScreen,
    { routeName: 'cards/spending_limit/set_pos_amount_limit' },
    setLimit,
  ),
  cardRoute(
    CardsScreens.SetCnpAmountLimitScreen,
    { routeName: 'cards/spending_limit/set_cnp_amount_limit' },
    setLimit,
  ),
  cardRoute(
    CardsScreens.SetAtmUsageLimitScreen,
    { routeName: 'cards/spending_limit/set_atm_usage_limit' },
    setLimit,
  ),
  cardRoute(
    CardsScreens.CardsSetLimitATMSuccessScreen,
    { routeName: 'cards/spending_limit/set_limit_atm_success' },
    limitSet,
  ),
  cardRoute(
    CardsScreens.CardsSetLimitPOSSuccessScreen,
    { routeName: 'cards/spending_limit/set_limit_pos_success' },
    limitSet,
  ),
  cardRoute(
    CardsScreens.CardsSetLimitCNPSuccessScreen,
    { routeName: 'cards/spending_limit/set_limit_cnp_success' },
    limitSet,
  ),
  cardRoute(
    CardsScreens.CardsDeliveryTrackingScreen,
    { routeName: 'cards/delivery_tracking' },
    async () => (await servicing()).CardsDeliveryTrackingScreen,
  ),
  cardRoute(
    CardsScreens.CRChooseCancelOptionScreen,
    { routeName: 'cards/replacement/choose_cancel_type', bussinesRouteName: 'credit_card_replacement' },
    order,
  ),
  cardRoute(
    CardsScreens.CardsReplacementResultScreen,
    { routeName: 'cards/replacement/result', bussinesRouteName: 'credit_card_replacement_success' },
    ordered,
  ),
  cardRoute(
    CardsScreens.PhysicalCardIssuanceScreen,
    { routeName: 'cards/physical_card_issuance', bussinesRouteName: 'credit_card_issuance_intro' },
    async () => (await servicing()).PhysicalCardIssuanceScreen,
  ),
  cardRoute(
    CardsScreens.CardReplacementScreen,
    { routeName: 'cards/virtual_card_replacement', bussinesRouteName: 'credit_card_issuance' },
    order,
  ),
  cardRoute(
    CardsScreens.VirtualCardReplacementResultScreen,
    { routeName: 'cards/virtual_card_replacement_result', bussinesRouteName: 'credit_card_issuance_success' },
    ordered,
  ),

  screenRoute(
    CardsScreens.LoyalOverviewScreen,
    { routeName: 'loyalty/overview', bussinesRouteName: 'credit_card_loyalty_dashboard' },
    async () => (await loyalty()).LoyalOverviewScreen,
  ),
  screenRoute(
    CardsScreens.TransactionsScreen,
    { routeName: 'loyalty/transactions', bussinesRouteName: 'credit_card_loyalty_transactions' },
    async () => (await loyalty()).TransactionsScreen,
  ),
  screenRoute(
    CardsScreens.TransactionDetailsScreen,
    { routeName: 'loyalty/transaction_details', bussinesRouteName: 'credit_card_loyalty_transaction' },
    async () => (await loyalty()).TransactionDetailsScreen,
  ),
  screenRoute(
    CardsScreens.RedeemPointsScreen,
    { routeName: 'loyalty/redeem_points', bussinesRouteName: 'credit_card_loyalty_redeem' },
    async () => (await loyalty()).RedeemPointsScreen,
  ),
  screenRoute(
    CardsScreens.RedeemPointsSuccessScreen,
    {
      routeName: 'loyalty/redeem_points_successful',
      bussinesRouteName: 'credit_card_loyalty_redeem_success',
    },
    async () => (await loyalty()).RedeemPointsSuccessScreen,
  ),
  screenRoute(
    CardsScreens.PdfViewerScreen,
    { routeName: 'cards/pdf_viewer', bussinesRouteName: 'credit_card_pdf_viewer' },
    async () => (await import('tiro_self_service_core/pdf')).PdfFullScreen,
  ),

  screenRoute(
    Screens.CardDeeplinkWaitingScreen,
    { ...unnamed, routeName: 'cards/deeplink/waiting' },
    async () => (await links()).CardDeeplinkWaitingScreen,
  ),
  screenRoute(
    CardsScreens.CardEvoucherValidationErrorScreen,
    { ...unnamed, routeName: 'cards/card_voucher_error_screen' },
    async () => (await links()).CardEvoucherValidationErrorScreen,
  ),
];
