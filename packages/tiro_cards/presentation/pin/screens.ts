// A card's PIN, its first or another.
export { CardsActivationPinScreen } from './CardsActivationPinScreen.tsx';
export { CardsActivationPinSuccessScreen } from './CardsActivationPinSuccessScreen.tsx';
