/** A page can't open an inbox, so it opens a new mail. */
export const openInbox = async () => void window.open('mailto:');
