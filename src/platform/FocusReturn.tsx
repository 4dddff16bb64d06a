/** On a phone, the focus returns by itself. */
export const FocusReturn = () => null;
