/** In a browser: gives the focus back to what had it, unless something else has taken it meanwhile. */
export function returnFocus(to: Element | null) {
  if (document.activeElement === document.body && to instanceof HTMLElement) to.focus();
}
