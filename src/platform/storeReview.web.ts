/** A page has no store. */
export const askForReview = async () => {};
