import { screenType } from 'sarvo_core';

const content = (screen: string) => screenType('TiroContent', screen);

/** Screens of other packages that home's menus lead to. */
export const MenuScreens = {
  InboxScreen: screenType('TiroHomeCore', 'InboxScreen'),
  SettingsMenuScreen: screenType('TiroHomeCore', 'SettingsMenuScreen'),
  PromotionsScreen: content('PromotionsScreen'),
  DocumentsMenuScreen: content('DocumentsMenuScreen'),
  ContactUsScreen: content('ContactUsScreen'),
  AboutUsScreen: content('AboutUsScreen'),
  SelfServiceMenuScreen: screenType('TiroSelfService', 'SelfServiceMenuScreen'),
  TransactionHistoryScreen: screenType('TiroTransactionHistory', 'TransactionHistoryScreen'),
  ContractHistoryScreen: screenType('TiroSelfService', 'ContractHistoryScreen'),
  RepaymentCardManagementScreen: screenType('TiroRepayment', 'RepaymentCardManagementScreen'),
  PermissionsScreen: screenType('TiroHome', 'PermissionsScreen'),
  LogConsoleScreen: screenType('SarvoShared', 'LogConsoleScreen'),
  ChatbotScreen: screenType('SarvoChatbot', 'ChatbotScreen'),
  DemoScreen: screenType('TiroDemo', 'DemoScreen'),
} as const;
