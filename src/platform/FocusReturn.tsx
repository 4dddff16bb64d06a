/** A phone knows the way back by itself. */
export const FocusReturn = () => null;
