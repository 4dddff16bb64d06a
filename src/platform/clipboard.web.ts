/** A browser would ask the customer for leave first. */
export async function clearClipboard() {}
