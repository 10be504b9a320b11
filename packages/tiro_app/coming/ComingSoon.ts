import { NEVER } from 'rxjs';
import { ChildPackage, lazyScreen, type ServiceLocator, sarvoRoute } from 'sarvo_core';
import { IPushMessages } from 'sarvo_shared';
import { selfServiceScreens } from './selfServiceScreens.ts';

const plain = lazyScreen(async () => (await import('./ComingScreen.tsx')).ComingScreen);

/** Screens that others open already and whose packages are still to come. */
const screens = [
  ['TiroHomeCore', 'InboxScreen', 'messaging/inbox', plain],
  ['TiroRepayment', 'RepaymentMainScreen', 'repayment_main_screen', plain],
  ['TiroRepayment', 'RepaymentContractListScreen', 'repayment_contract_list_screen', plain],
  ['TiroRepayment', 'RepaymentMethodSelectionScreen', 'repayment_method_selection_screen', plain],
  ['TiroCardsProd', 'CardsManagementScreen', 'cards/management', plain],
  ['TiroTransactions', 'MakeAPaymentScreen', 'MakeAPaymentScreen', plain],
  ['TiroTransactions', 'EloadsTransactionEntrypoint', 'eloads', plain],
  ['TiroTransactions', 'EbillTransactionEntrypoint', 'ebills', plain],
  ['TiroTransactionHistory', 'TransactionHistoryScreen', 'transaction_history', plain],
  ['SarvoChatbot', 'ChatbotScreen', 'chatbot', plain],
  ['TiroLoanOrigination', 'GetLoanWizard', 'get_loan_wizard', plain],
  ['TiroLoanOrigination', 'ProductIntroScreen', 'product_intro', plain],
  ['TiroLoanOrigination', 'ProductTypeSelectionDetailScreen', 'product_type_selection_detail', plain],
  ['TiroLoanShared', 'PosSelectionScreen', 'pos_selection', plain],
  ['TiroLoanSignature', 'LoanSignatureScreen', 'loan_signature', plain],
  ['TiroHome', 'MessageDetailScreen', 'message_detail', plain],
  ['TiroConfig', 'PendingActionsScreen', 'pending_actions', plain],
  ['TiroCards', 'CardDeeplinkWaitingScreen', 'card_deeplink_waiting', plain],
  ['TiroTransactions', 'QrTransactionEntrypoint', 'qr', plain],
  ['TiroPayment', 'PaymentDeepLinkEntryPointScreen', 'payment_deeplink', plain],
  ['TiroGolden', 'GoldenFooEditScreen', 'golden_foo_edit', plain],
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
