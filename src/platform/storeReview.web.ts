/** A page has no app store. */
export const askForReview = async () => {};
