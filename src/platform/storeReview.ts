import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks for a rating with the app store's own dialog. The store decides whether to show it. */
export async function askForReview() {
  if (await isAvailableAsync()) await requestReview();
}
