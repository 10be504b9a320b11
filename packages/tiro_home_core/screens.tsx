// What loads with the first of home's screens.
import { SarvoCore, type ScreenBuilder } from 'sarvo_core';
import { accountScreen as account } from './presentation/account/AccountScreen.tsx';
import { settingsMenuScreen as settings } from './presentation/account/SettingsMenuScreen.tsx';
import { LoansScreen } from './presentation/loans/LoansScreen.tsx';
import { mainScreen } from './presentation/main/MainScreen.tsx';
import { registerHome } from './registerHome.ts';

/** They may open before the main screen, by a link. */
const withHome =
  (draw: ScreenBuilder): ScreenBuilder =>
  (screenArguments) => {
    registerHome(SarvoCore.I.di);
    return draw(screenArguments);
  };

export { mainScreen };
export const accountScreen = withHome(account);
export const settingsMenuScreen = withHome(settings);
export const loansScreen = withHome(() => <LoansScreen />);
