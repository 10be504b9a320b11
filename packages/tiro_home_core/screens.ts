// What loads with the first of home's screens.
export { AccountScreen } from './presentation/account/AccountScreen.tsx';
export { SettingsMenuScreen } from './presentation/account/SettingsMenuScreen.tsx';
export { LoansScreen } from './presentation/loans/LoansScreen.tsx';
export { MainScreen } from './presentation/main/MainScreen.tsx';
export { registerHome } from './registerHome.ts';
