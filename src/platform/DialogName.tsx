/** A phone reads out what a window holds when it opens. */
export const DialogName = () => null;
