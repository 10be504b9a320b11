import { screenType } from 'sarvo_core';

export const HomeScreens = {
  AccountScreen: screenType('TiroHomeCore', 'AccountScreen'),
  LoansScreen: screenType('TiroHomeCore', 'LoansScreen'),
  SettingsMenuScreen: screenType('TiroHomeCore', 'SettingsMenuScreen'),
};

/** The developers' menu. Only some builds have it. */
export const DemoScreenType = screenType('TiroDemo', 'DemoScreen');
