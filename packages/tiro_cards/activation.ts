// A card becomes usable: what is printed on it, and a one-time code.
export { ActivationResultScreen } from './presentation/activation/ActivationResultScreen.tsx';
export { CardsActivationIntroRenewScreen } from './presentation/activation/CardsActivationIntroRenewScreen.tsx';
export { CardsActivationIntroScreen } from './presentation/activation/CardsActivationIntroScreen.tsx';
export { CardsActivationRenewScreen } from './presentation/activation/CardsActivationRenewScreen.tsx';
export { CardsActivationScreen } from './presentation/activation/CardsActivationScreen.tsx';
export { CardsVccActivationIntroScreen } from './presentation/activation/CardsVccActivationIntroScreen.tsx';
export { CardsVccActivationResultScreen } from './presentation/activation/CardsVccActivationResultScreen.tsx';
export {
  CardsActivationMaxAttemptCallServiceScreen,
  CardsActivationMaxAttemptRenewScreen,
  CardsActivationMaxAttemptScreen,
  CardsActivationNotAllowedScreen,
} from './presentation/activation/limitScreens.tsx';
