// How much a card can be used in a day.
export { CardsLimitScreen } from './CardsLimitScreen.tsx';
export { CardsSpendingLimitIntroScreen } from './CardsSpendingLimitIntroScreen.tsx';
export { LimitSetScreen } from './LimitSetScreen.tsx';
export { SetLimitScreen } from './SetLimitScreen.tsx';
