/**
 * Whether something begins like a page of the web. A network that wants its own sign-in first answers everything with
 * one, and calls that a success.
 */
export const isWebPage = (beginning: string) => /^\s*</.test(beginning);
