// What links to cards and their points pass through.
export { CardDeeplinkWaitingScreen } from './presentation/links/CardDeeplinkWaitingScreen.tsx';
export { CardEvoucherValidationErrorScreen } from './presentation/links/CardEvoucherValidationErrorScreen.tsx';
