/** A page can't open an inbox, so it opens a new email. */
export const openInbox = async () => void window.open('mailto:');
