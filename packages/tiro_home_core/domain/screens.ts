import { screenType } from 'sarvo_core';

export const HomeScreens = {
  AccountScreen: screenType('TiroHomeCore', 'AccountScreen'),
  LoansScreen: screenType('TiroHomeCore', 'LoansScreen'),
  SettingsMenuScreen: screenType('TiroHomeCore', 'SettingsMenuScreen'),
};

/** What only home's menus lead to, beside the screens that `Screens` names. */
export const MenuScreens = {
  TransactionHistoryScreen: screenType('TiroTransactionHistory', 'TransactionHistoryScreen'),
  RepaymentCardManagementScreen: screenType('TiroRepayment', 'RepaymentCardManagementScreen'),
  PermissionsScreen: screenType('TiroHome', 'PermissionsScreen'),
  DemoScreen: screenType('TiroDemo', 'DemoScreen'),
} as const;
