/** What the app does with an error that kept something from being drawn. Set once, at start-up. */
export const ErrorObserver = {
  onError: (error: unknown): void => console.error(error),
};
