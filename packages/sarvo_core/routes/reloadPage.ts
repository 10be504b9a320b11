/** Phones have every screen built in. */
export async function reloadPage(): Promise<void> {}
export async function openNewVersion(_mayStartAnew: () => Promise<boolean>): Promise<void> {}
