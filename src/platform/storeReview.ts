import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks for a rating by the app store's own dialog. The store decides whether it shows. */
export async function askForReview() {
  if (await isAvailableAsync()) await requestReview();
}
