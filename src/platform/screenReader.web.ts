/** Browsers keep it to themselves. */
export const isScreenReaderOn = async () => false;

export const useScreenReader = () => false;
