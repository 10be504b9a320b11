/** How far a screen is with loading what it shows. */
export type LoadingState =
  | 'isInitial'
  | 'isLoading'
  | 'isCompleted'
  | 'isCompletedButNeedMore'
  | 'isUnexpectedError'
  | 'showInitialDialog';
