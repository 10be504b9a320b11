/** Pages have no store. */
export async function requestStoreReview(): Promise<void> {}
