/** Phones have every screen built in. */
export async function reloadPage(): Promise<void> {}
