export { TiroCards } from './TiroCards.ts';
