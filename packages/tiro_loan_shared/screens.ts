export { IdCardC17Screen } from './presentation/idCard/IdCardC17Screen.tsx';
export { IdCardStepScreen } from './presentation/idCard/IdCardStepScreen.tsx';
export { IdCardInstruction } from './presentation/instructions/IdCardInstruction.tsx';
export { SelfieInstruction } from './presentation/instructions/SelfieInstruction.tsx';
export { SelfieScreen } from './presentation/selfie/SelfieScreen.tsx';
