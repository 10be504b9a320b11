// A card's PIN, its first or another.
export { CardsActivationPinScreen } from './presentation/pin/CardsActivationPinScreen.tsx';
export { CardsActivationPinSuccessScreen } from './presentation/pin/CardsActivationPinSuccessScreen.tsx';
