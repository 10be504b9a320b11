// What others show of cards and selfies. It loads with the first of their screens.
export { cardAttempts, idCardRepository } from './infrastructure/cards/cardServices.ts';
export { selfieAttempts, selfieRepository } from './infrastructure/selfie/selfieServices.ts';
export { CardReader } from './presentation/cards/CardReader.tsx';
export { StoredSelfie } from './presentation/selfie/StoredSelfie.tsx';
export { CapturePage } from './presentation/shared/CapturePage.tsx';
