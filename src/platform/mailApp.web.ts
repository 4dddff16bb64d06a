/** A page can't open an inbox, so it opens a new email. */
export const openInbox = async () => location.assign('mailto:');
