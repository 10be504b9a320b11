// The video call that opens cards for payments abroad.
export { KycGuidelineScreen } from './presentation/kyc/KycGuidelineScreen.tsx';
export { KycIntroScreen } from './presentation/kyc/KycIntroScreen.tsx';
export { KycWaitingScreen } from './presentation/kyc/KycWaitingScreen.tsx';
export {
  KycAgentBusyScreen,
  KycCommonErrorScreen,
  KycErrorScreen,
  KycSuccessResultScreen,
  KycUndecidedResultScreen,
} from './presentation/kyc/resultScreens.tsx';
