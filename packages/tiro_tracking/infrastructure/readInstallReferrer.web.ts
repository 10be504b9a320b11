/**
 * Asks nothing and resolves to undefined, so callers get no referrer.
 */
export async function readInstallReferrer(): Promise<undefined> {}
