/**
 * In a browser: gives the focus back to what had it, unless something else has taken it meanwhile. The next one gets it
 * if the first is gone or hidden.
 */
export function returnFocus(candidates: Iterable<Element>) {
  for (const candidate of candidates) {
    if (document.activeElement !== document.body) return;
    if (candidate instanceof HTMLElement) candidate.focus();
  }
}
