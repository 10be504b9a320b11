// The video call that opens cards for payments abroad.
export { KycGuidelineScreen } from './KycGuidelineScreen.tsx';
export { KycIntroScreen } from './KycIntroScreen.tsx';
export { KycWaitingScreen } from './KycWaitingScreen.tsx';
export {
  KycAgentBusyScreen,
  KycCommonErrorScreen,
  KycErrorScreen,
  KycSuccessResultScreen,
  KycUndecidedResultScreen,
} from './resultScreens.tsx';
