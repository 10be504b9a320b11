import { requireOptionalNativeModule } from 'expo';

/** The part of `expo-store-review` that is used here. */
const store = requireOptionalNativeModule<{
  isAvailableAsync(): Promise<boolean>;
  requestReview(): Promise<void>;
}>('ExpoStoreReview');

/** Lets the store ask for a rating. It decides by itself whether it does. */
export async function requestStoreReview(): Promise<void> {
  try {
    if (await store?.isAvailableAsync()) await store?.requestReview();
  } catch {
    // Nobody waits for it.
  }
}
