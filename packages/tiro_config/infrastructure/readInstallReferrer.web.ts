/**
 * Gives undefined, with which the referrer service's init stops before tracking or storing.
 */
export async function readInstallReferrer(): Promise<string | undefined> {
  return undefined;
}
