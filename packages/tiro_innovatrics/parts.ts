// What others show of selfies. It loads with the first of their screens.
export { selfieAttempts, selfieRepository } from './infrastructure/SelfieRepository.ts';
export { StoredSelfie } from './presentation/selfie/StoredSelfie.tsx';
