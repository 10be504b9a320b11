/** Phones run the app once. */
export function watchPresence(): () => Promise<boolean> {
  return async () => false;
}
