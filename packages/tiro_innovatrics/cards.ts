export { cardAttempts, idCardRepository } from './infrastructure/cards/cardServices.ts';
export { CardReader } from './presentation/cards/CardReader.tsx';
