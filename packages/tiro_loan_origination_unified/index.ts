export { IDeviceScoring } from './domain/IDeviceScoring.ts';
export { TiroLoanOriginationUnified } from './TiroLoanOriginationUnified.ts';
