// How much a card can be used in a day.
export { CardsLimitScreen } from './presentation/limits/CardsLimitScreen.tsx';
export { CardsSpendingLimitIntroScreen } from './presentation/limits/CardsSpendingLimitIntroScreen.tsx';
export { LimitSetScreen } from './presentation/limits/LimitSetScreen.tsx';
export { SetLimitScreen } from './presentation/limits/SetLimitScreen.tsx';
