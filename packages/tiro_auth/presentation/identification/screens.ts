export { SecondIdVindarPairingScreen } from '../pairing/SecondIdVindarPairingScreen.tsx';
export { Authentication2ndIdentifierScreen } from '../secondId/Authentication2ndIdentifierScreen.tsx';
export { AuthenticateVerificationScreen } from './AuthenticateVerificationScreen.tsx';
export { IdentifyVerificationScreen } from './IdentifyVerificationScreen.tsx';
export { IdentifyErrorScreen, IdentifyManualDeduplicationScreeen } from './identificationEnds.tsx';
export { SecondIdentifierCrossroadsScreen } from './SecondIdentifierCrossroadsScreen.tsx';
