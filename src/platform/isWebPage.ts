/**
 * Whether a reply is a web page. A network that wants its own sign-in first (a captive portal) answers every request
 * with one, and with a success status.
 */
export const isWebPage = (beginning: string) => /^\s*</.test(beginning);
