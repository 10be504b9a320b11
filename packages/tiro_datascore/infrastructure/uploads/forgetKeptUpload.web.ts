/** Browsers keep none. */
export async function forgetKeptUpload(): Promise<void> {}
