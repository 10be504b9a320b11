/*
 * Lists the routes of the loan application and ties each to a screen that is loaded when the route
 * needs it. Every loader goes through one dynamic import of screens.ts, so the first brings the
 * code of all of them and later ones get the same module again. Fixed screens are picked as
 * exports, the wizard comes from a function that also loads form elements, and the step routes
 * look their screen up by name.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { LoanScreens } from './domain/LoanScreens.ts';
import { stepRoutes, stepScreenType } from './domain/stepScreens.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

/**
 * Both uses share screen, route name and loader and differ in `module` alone, so either module
 * name leads to the same wizard. The loader has to call loadGetLoanWizard, which is a function
 * that resolves to the wizard, not a screen itself.
 */
const wizard = (module: string) =>
  screenRoute(Screens.GetLoanWizard, { module, routeName: 'get_loan_wizard' }, async () =>
    (await screens()).loadGetLoanWizard(),
  );

/**
 * Each name in stepRoutes gives its screen type through stepScreenType and its screen through
 * findStepScreen, so a step added there also has to be one that findStepScreen knows.
 */
export const loanOriginationRoutes: readonly SarvoRoute[] = [
  wizard('TiroLoanOriginationUnified'),
  screenRoute(
    LoanScreens.LoanUnifiedDemoScreen,
    { routeName: 'loan_unified_demo' },
    async () => (await screens()).LoanUnifiedDemoScreen,
  ),
  screenRoute(
    LoanScreens.CallHelpDeskScreen,
    { routeName: 'call_help_desk', bussinesRouteName: 'loan_origination_entrustment_notice' },
    async () => (await screens()).CallHelpDeskScreen,
  ),
  screenRoute(
    LoanScreens.CompletionRedirect,
    { routeName: 'completion' },
    async () => (await screens()).CompletionRedirect,
  ),
  screenRoute(
    LoanScreens.IncomeOccupationRtdmScreen,
    { routeName: 'loan_origination_income_information' },
    async () => (await screens()).IncomeOccupationRtdmScreen,
  ),
  screenRoute(
    Screens.ReferralCodeScreen,
    { routeName: 'referral_code_screen', bussinesRouteName: 'loan_origination_referral_code' },
    async () => (await screens()).ReferralCodeScreen,
  ),
  ...Object.entries(stepRoutes).map(([name, route]) =>
    screenRoute(stepScreenType(name), route, async () => (await screens()).findStepScreen(name)),
  ),
  screenRoute(
    LoanScreens.PosWaitingScreen,
    { routeName: 'pos_waiting' },
    async () => (await screens()).PosWaitingScreen,
  ),
  screenRoute(
    LoanScreens.UloReportErrorScreen,
    { routeName: 'ulo_report_error' },
    async () => (await screens()).UloReportErrorScreen,
  ),
  screenRoute(
    LoanScreens.CancellationScreen,
    { routeName: 'cancellation' },
    async () => (await screens()).CancellationScreen,
  ),
  screenRoute(
    LoanScreens.RejectionScreen,
    { routeName: 'rejection' },
    async () => (await screens()).RejectionScreen,
  ),
  screenRoute(
    LoanScreens.VasDetailScreen,
    { routeName: 'vas_detail_screen' },
    async () => (await screens()).VasDetailScreen,
  ),
  screenRoute(
    LoanScreens.ProductDisplayScreen,
    { routeName: 'product_display' },
    async () => (await screens()).ProductDisplayScreen,
  ),
  screenRoute(
    Screens.OfferDeeplinkScreen,
    { routeName: 'offer_deeplink' },
    async () => (await screens()).OfferDeeplinkScreen,
  ),
  screenRoute(
    LoanScreens.BnplOfferWebView,
    { routeName: 'bnpl_offer_web_view' },
    async () => (await screens()).BnplOfferWebView,
  ),
  // Links of earlier versions.
  wizard('TiroLoanOrigination'),
];
