// For customers who can't pay on time.
export { PromiseCheckScreen } from './PromiseCheckScreen.tsx';
export { PromiseIntroductionScreen } from './PromiseIntroductionScreen.tsx';
export { PromiseOptionsScreen } from './PromiseOptionsScreen.tsx';
export { PromisePlanScreen } from './PromisePlanScreen.tsx';
export { PromiseProcessingScreen } from './PromiseProcessingScreen.tsx';
export { PromiseSuccessScreen } from './PromiseSuccessScreen.tsx';
