// For customers who can't pay on time.
export { PromiseCheckScreen } from './presentation/promise/PromiseCheckScreen.tsx';
export { PromiseIntroductionScreen } from './presentation/promise/PromiseIntroductionScreen.tsx';
export { PromiseOptionsScreen } from './presentation/promise/PromiseOptionsScreen.tsx';
export { PromisePlanScreen } from './presentation/promise/PromisePlanScreen.tsx';
export { PromiseProcessingScreen } from './presentation/promise/PromiseProcessingScreen.tsx';
export { PromiseSuccessScreen } from './presentation/promise/PromiseSuccessScreen.tsx';
