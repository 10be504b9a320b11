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
  GoldenFooViewRouteArguments,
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
  GoldenFooViewScreen: screenType<GoldenFooViewRouteArguments>('TiroGolden', 'GoldenFooViewScreen'),
  GoldenFooEditScreen: screenType<GoldenFooEditRouteArguments>('TiroGolden', 'GoldenFooEditScreen'),
  WebViewScreen: screenType<WebViewArguments>('TiroContent', 'WebViewScreen'),
  BlogsScreen: screenType<BlogsArguments | undefined>('TiroContent', 'BlogsScreen'),
  BlogDetailsScreen: screenType<BlogDetailsArguments>('TiroContent', 'BlogDetailsScreen'),
  FixedDocumentScreen: screenType<FixedDocumentScreenArguments>('TiroContent', 'FixedDocumentScreen'),
  InboxScreen: screenType<ScreenArguments | undefined>('TiroHomeCore', 'InboxScreen'),
  MessageDetailScreen: screenType<MessageDetailArguments>('TiroHome', 'MessageDetailScreen'),
  PendingActionsScreen: screenType<PendingActionsScreenArguments>('TiroConfig', 'PendingActionsScreen'),
  LoanSignatureScreen: screenType<LoanSignatureScreenArguments>('TiroLoanSignature', 'LoanSignatureScreen'),
  CardDeeplinkWaitingScreen: screenType<CardDeeplinkWaitingArgs>('TiroCards', 'CardDeeplinkWaitingScreen'),
  EbillTransactionEntrypoint: screenType<EbillsWelcomeScreenArgs>(
    'TiroTransactions',
    'EbillTransactionEntrypoint',
  ),
  EBillsSelectProviderScreen: screenType('TiroTransactions', 'EBillsSelectProviderScreen'),
  EloadsTransactionEntrypoint: screenType('TiroTransactions', 'EloadsTransactionEntrypoint'),
  QrTransactionEntrypoint: screenType<DeepLinkEntryPointArgs | undefined>(
    'TiroTransactions',
    'QrTransactionEntrypoint',
  ),
  /** Where payment providers send their customers back to. */
  RepaymentPaymentResultScreen: screenType<ScreenArguments>('TiroRepayment', 'RepaymentPaymentResultScreen'),
  EVoucherIntroScreen: screenType<ScreenArguments>('TiroEVoucher', 'EVoucherIntroScreen'),
};
