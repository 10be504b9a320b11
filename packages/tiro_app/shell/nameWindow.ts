/** Phones take the app's name from its package. */
export async function nameWindow(): Promise<void> {}
