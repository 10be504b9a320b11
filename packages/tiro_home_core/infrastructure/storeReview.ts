import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the store ask for a rating. It decides by itself whether it does. Browsers have none. */
export async function requestStoreReview(): Promise<void> {
  try {
    if (await isAvailableAsync()) await requestReview();
  } catch {
    // Nobody waits for it.
  }
}
