import { screenType } from 'sarvo_core';

const content = (screen: string) => screenType('TiroContent', screen);

export const HomeScreens = {
  AccountScreen: screenType('TiroHomeCore', 'AccountScreen'),
  LoansScreen: screenType('TiroHomeCore', 'LoansScreen'),
  SettingsMenuScreen: screenType('TiroHomeCore', 'SettingsMenuScreen'),
};

/** Screens of other packages that home's menus lead to. */
export const MenuScreens = {
  InboxScreen: screenType('TiroHomeCore', 'InboxScreen'),
  PromotionsScreen: content('PromotionsScreen'),
  DocumentsMenuScreen: content('DocumentsMenuScreen'),
  ContactUsScreen: content('ContactUsScreen'),
  AboutUsScreen: content('AboutUsScreen'),
  TransactionHistoryScreen: screenType('TiroTransactionHistory', 'TransactionHistoryScreen'),
  ContractHistoryScreen: screenType('TiroSelfService', 'ContractHistoryScreen'),
  RepaymentCardManagementScreen: screenType('TiroRepayment', 'RepaymentCardManagementScreen'),
  PermissionsScreen: screenType('TiroHome', 'PermissionsScreen'),
  LogConsoleScreen: screenType('SarvoShared', 'LogConsoleScreen'),
  ChatbotScreen: screenType('SarvoChatbot', 'ChatbotScreen'),
  DemoScreen: screenType('TiroDemo', 'DemoScreen'),
} as const;
