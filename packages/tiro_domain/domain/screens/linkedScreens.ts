import { type ScreenArguments, screenType } from 'sarvo_core';
import type { WebViewArguments } from 'sarvo_ui_components';
import type {
  BlogDetailsArguments,
  BlogsArguments,
  CardDeeplinkWaitingArgs,
  DeepLinkEntryPointArgs,
  EbillsWelcomeScreenArgs,
  FixedDocumentScreenArguments,
  GoldenFooEditRouteArguments,
  LoanSignatureScreenArguments,
  MessageDetailArguments,
  PendingActionsScreenArguments,
  PosSelectionArguments,
  ResetPinPasswordRouteArguments,
} from './linkArguments.ts';

/** Screens that links open, beside those that packages open. */
export const linkedScreens = {
  ChangePasswordSetPasswordScreen: screenType<ResetPinPasswordRouteArguments>(
    'TiroAuth',
    'ChangePasswordSetPasswordScreen',
  ),
  PosSelectionScreen: screenType<PosSelectionArguments>('TiroLoanShared', 'PosSelectionScreen'),
  GotRequest: screenType('TiroLoanShared', 'GotRequest'),
  GoldenFooViewScreen: screenType<ScreenArguments>('TiroGolden', 'GoldenFooViewScreen'),
  GoldenFooEditScreen: screenType<GoldenFooEditRouteArguments>('TiroGolden', 'GoldenFooEditScreen'),
  WebViewScreen: screenType<WebViewArguments>('TiroContent', 'WebViewScreen'),
  BlogsScreen: screenType<BlogsArguments | undefined>('TiroContent', 'BlogsScreen'),
  BlogDetailsScreen: screenType<BlogDetailsArguments>('TiroContent', 'BlogDetailsScreen'),
  FixedDocumentScreen: screenType<FixedDocumentScreenArguments>('TiroContent', 'FixedDocumentScreen'),
  InboxScreen: screenType<ScreenArguments | undefined>('TiroHomeCore', 'InboxScreen'),
  MessageDetailScreen: screenType<MessageDetailArguments>('TiroHome', 'MessageDetailScreen'),
  PendingActionsScreen: screenType<PendingActionsScreenArguments>('TiroConfig', 'PendingActionsScreen'),
  LoanSignatureScreen: screenType<LoanSignatureScreenArguments>('TiroLoanSignature', 'LoanSignatureScreen'),
  TransactionSignatureScreen: screenType<ScreenArguments>(
    'TiroTransactionSignature',
    'TransactionSignatureScreen',
  ),
  CardDeeplinkWaitingScreen: screenType<CardDeeplinkWaitingArgs>('TiroCards', 'CardDeeplinkWaitingScreen'),
  EbillTransactionEntrypoint: screenType<EbillsWelcomeScreenArgs>(
    'TiroTransactions',
    'EbillTransactionEntrypoint',
  ),
  EBillsSelectProviderScreen: screenType('TiroTransactions', 'EBillsSelectProviderScreen'),
  EloadsTransactionEntrypoint: screenType('TiroTransactions', 'EloadsTransactionEntrypoint'),
  LazadaTopupEntrypoint: screenType('TiroTransactions', 'LazadaTopupEntrypoint'),
  QrTransactionEntrypoint: screenType<DeepLinkEntryPointArgs | undefined>(
    'TiroTransactions',
    'QrTransactionEntrypoint',
  ),
  PaymentDeepLinkEntryPointScreen: screenType<DeepLinkEntryPointArgs>(
    'TiroPayment',
    'PaymentDeepLinkEntryPointScreen',
  ),
  /** Where payment providers send their customers back to. */
  RepaymentPaymentResultScreen: screenType<ScreenArguments>('TiroRepayment', 'RepaymentPaymentResultScreen'),
  SetupDirectDebit: screenType('TiroPersonal', 'setupDirectDebit'),
  LimitedOffer: screenType('TiroPersonal', 'limitedOffer'),
  EVoucherIntroScreen: screenType<ScreenArguments>('TiroEVoucher', 'EVoucherIntroScreen'),
  BuyGiftCardScreen: screenType('TiroFlipkartEgv', 'BuyGiftCardScreen'),
  GiftCardGeneratedScreen: screenType<ScreenArguments>('TiroFlipkartEgv', 'GiftCardGeneratedScreen'),
  DealsWebViewScreen: screenType<ScreenArguments>('TiroDeals', 'DealsWebViewScreen'),
  StoresMapScreen: screenType('TiroDeals', 'StoresMapScreen'),
};
