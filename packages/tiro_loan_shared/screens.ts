export { IdCardInstruction } from './presentation/instructions/IdCardInstruction.tsx';
export { SelfieInstruction } from './presentation/instructions/SelfieInstruction.tsx';
