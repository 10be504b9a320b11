export { GoldenDynamicFormsScreen } from './GoldenDynamicFormsScreen.tsx';
export { GoldenFooEditScreen } from './GoldenFooEditScreen.tsx';
export { GoldenFooListScreen } from './GoldenFooListScreen.tsx';
export { GoldenFooViewScreen } from './GoldenFooViewScreen.tsx';
