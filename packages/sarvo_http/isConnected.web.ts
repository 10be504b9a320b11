/**
 * Only an explicit `false` counts as offline; `undefined` gives true.
 */
export async function isConnected(): Promise<boolean> {
  return navigator.onLine !== false;
}
