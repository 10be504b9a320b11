/** Browsers tell it themselves. */
export function useIsOffline(): boolean {
  return false;
}
