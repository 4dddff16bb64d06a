/** On a phone, screen readers read out a window's content when it opens. */
export const DialogName = () => null;
