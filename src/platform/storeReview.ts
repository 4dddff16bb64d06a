import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the phone's store ask for a rating. It decides whether it does. */
export async function askForReview() {
  if (await isAvailableAsync()) await requestReview();
}
