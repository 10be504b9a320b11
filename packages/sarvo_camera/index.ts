export { CodeScanner } from './presentation/CodeScanner';
export { useIsCovered } from './presentation/useIsCovered.ts';
