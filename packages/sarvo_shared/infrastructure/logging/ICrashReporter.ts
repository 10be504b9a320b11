/**
 * The crash reporting SDK. A build for phones brings it as a native module of the name "KubCrashReporter";
 * without one, and in the browser, nothing is reported.
 */
export interface ICrashReporter {
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
  /** A line that travels with the next report. */
  log(line: string): void;
  recordError(error: { readonly text: string; readonly stack: string }, reason: string): void;
  setUserIdentifier(userId: string): void;
  setCustomKey(key: string, value: string): void;
}
