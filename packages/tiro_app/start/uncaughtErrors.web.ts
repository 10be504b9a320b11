/** Hands over every error that nothing caught: while drawing, in timers and in promises. */
export function onUncaughtError(report: (error: unknown) => void): void {
  window.addEventListener('error', (event) => report(event.error));
  window.addEventListener('unhandledrejection', (event) => report(event.reason));
}
