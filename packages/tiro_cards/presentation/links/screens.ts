// What links to cards and their points pass through.
export { CardDeeplinkWaitingScreen } from './CardDeeplinkWaitingScreen.tsx';
export { CardEvoucherValidationErrorScreen } from './CardEvoucherValidationErrorScreen.tsx';
