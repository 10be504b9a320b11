// A card becomes usable: what is printed on it, and a one-time code.
export { ActivationResultScreen } from './ActivationResultScreen.tsx';
export { CardsActivationIntroRenewScreen } from './CardsActivationIntroRenewScreen.tsx';
export { CardsActivationIntroScreen } from './CardsActivationIntroScreen.tsx';
export { CardsActivationRenewScreen } from './CardsActivationRenewScreen.tsx';
export { CardsActivationScreen } from './CardsActivationScreen.tsx';
export { CardsVccActivationIntroScreen } from './CardsVccActivationIntroScreen.tsx';
export { CardsVccActivationResultScreen } from './CardsVccActivationResultScreen.tsx';
export {
  CardsActivationMaxAttemptCallServiceScreen,
  CardsActivationMaxAttemptRenewScreen,
  CardsActivationMaxAttemptScreen,
  CardsActivationNotAllowedScreen,
} from './limitScreens.tsx';
