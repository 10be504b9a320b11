import { NEVER } from 'rxjs';
import { ChildPackage, lazyScreen, type ServiceLocator, sarvoRoute } from 'sarvo_core';
import { IPushMessages } from 'sarvo_shared';
import { selfServiceScreens } from './selfServiceScreens.ts';

const plain = lazyScreen(async () => (await import('./ComingScreen.tsx')).comingScreen);
const webView = lazyScreen(async () => (await import('./ComingWebView.tsx')).comingWebView);

/** Screens that others open already and whose packages are still to come. */
const screens = [
  ['TiroAuth', 'RegistrationSecondIdNonVindarScreen', 'registration/second_id_non_vindar', plain],
  ['TiroAuth', 'ChangeSecondIdNonVindarScreen', 'change/second_id_non_vindar', plain],
  ['TiroAuth', 'SecondIdVindarPairingScreen', 'registration/second_id_vindar_pairing', plain],
  ['TiroContent', 'AboutUsScreen', 'about_us', plain],
  ['TiroContent', 'ContactUsScreen', 'contactus/menu', plain],
  ['TiroContent', 'ObsoleteContactUsScreen', 'contactus', plain],
  ['TiroContent', 'FixedDocumentScreen', 'fixed_document', plain],
  ['TiroContent', 'WebViewScreen', 'web_view', webView],
  ['TiroContent', 'PromotionsScreen', 'promotions', plain],
  ['TiroContent', 'BlogsScreen', 'blogs', plain],
  ['TiroContent', 'BlogDetailsScreen', 'blog_details', plain],
  ['TiroContent', 'DocumentsMenuScreen', 'documents', plain],
  ['TiroContent', 'HelpCenterScreen', 'help_center', plain],
  ['TiroContent', 'FaqMenuScreen', 'faq', plain],
  ['TiroHomeCore', 'InboxScreen', 'messaging/inbox', plain],
  ['TiroRepayment', 'RepaymentMainScreen', 'repayment_main_screen', plain],
  ['TiroCardsProd', 'CardsManagementScreen', 'cards/management', plain],
  ['TiroTransactions', 'MakeAPaymentScreen', 'MakeAPaymentScreen', plain],
  ['TiroTransactions', 'EloadsTransactionEntrypoint', 'eloads', plain],
  ['TiroTransactions', 'EbillTransactionEntrypoint', 'ebills', plain],
  ['TiroTransactionHistory', 'TransactionHistoryScreen', 'transaction_history', plain],
  ['SarvoChatbot', 'ChatbotScreen', 'chatbot', plain],
  ['TiroDatascore', 'LegalConsentScreen', 'legal_consent', plain],
  ...Object.entries(selfServiceScreens).map(
    ([screen, routeName]) => ['TiroSelfServiceProd', screen, routeName, plain] as const,
  ),
] as const;

/**
 * Stands in for them, each in its plainest form. It is last in the package list, so a package that
 * brings the real thing takes its place by being listed.
 */
export class ComingSoon extends ChildPackage {
  readonly name = 'ComingSoon';

  override get routes() {
    return screens.map(([module, type, routeName, child]) => sarvoRoute({ module, type, routeName, child }));
  }

  registerDependencies(locator: ServiceLocator): void {
    if (!locator.isRegistered(IPushMessages)) {
      locator.registerSingleton(IPushMessages, { received: NEVER, tapped: NEVER });
    }
  }
}
