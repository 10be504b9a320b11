// What others show of cards and selfies. It loads with the first of their screens.
export { cardAttempts, selfieAttempts } from './infrastructure/CaptureAttempts.ts';
export { idCardRepository } from './infrastructure/cards/idCardRepository.ts';
export { selfieRepository } from './infrastructure/selfie/selfieRepository.ts';
export { CardReader } from './presentation/cards/CardReader.tsx';
export { StoredSelfie } from './presentation/selfie/StoredSelfie.tsx';
export { CapturePage } from './presentation/shared/CapturePage.tsx';
