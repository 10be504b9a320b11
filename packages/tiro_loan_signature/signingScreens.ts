export { EServiceCompletedScreen } from './presentation/consent/EServiceCompletedScreen.tsx';
export { EServiceDetailsScreen } from './presentation/consent/EServiceDetailsScreen.tsx';
export { EServiceSignatureScreen } from './presentation/consent/EServiceSignatureScreen.tsx';
export { EContractScreen } from './presentation/signing/EContractScreen.tsx';
export { SignatureCodeScreen } from './presentation/signing/SignatureCodeScreen.tsx';
