/**
 * In a browser: returns the focus to the element that had it, unless another one has taken it meanwhile. If the element
 * is gone or hidden, the next candidate gets the focus.
 */
export function returnFocus(candidates: Iterable<Element>) {
  for (const candidate of candidates) {
    if (document.activeElement !== document.body) return;
    if (candidate instanceof HTMLElement) candidate.focus();
  }
}
