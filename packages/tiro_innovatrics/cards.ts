export { deletePicture } from 'sarvo_camera/parts';
export { BiometricsFailure } from './domain/cards/BiometricsFailure.ts';
export { cardAttempts, idCardRepository } from './infrastructure/cards/cardServices.ts';
export type { IdCardRepository } from './infrastructure/cards/IdCardRepository.ts';
export { CardCapture } from './presentation/cards/CardCapture.tsx';
export { CardReader } from './presentation/cards/CardReader.tsx';
export { type CaptureProblem, type CardSide, captureDocument } from './presentation/cards/captureDocument.ts';
export { CameraAccessDenied } from './presentation/selfie/CameraAccessDenied.tsx';
