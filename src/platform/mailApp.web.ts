/** A page can't know where the customer reads mail. */
export const openInbox = async () => void window.open('mailto:');
