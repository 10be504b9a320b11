export { InnovatricsDemoScreenVn } from './presentation/InnovatricsDemoScreenVn.tsx';
export { FaceCaptureScreen } from './presentation/selfie/FaceCaptureScreen.tsx';
export { InnovatricsSelfieScreen } from './presentation/selfie/InnovatricsSelfieScreen.tsx';
export { SelfieInstructionVn } from './presentation/selfie/SelfieInstructionVn.tsx';
