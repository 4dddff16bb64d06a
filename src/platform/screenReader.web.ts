/** Browsers don't reveal it. */
export const isScreenReaderOn = async () => false;

export const useScreenReader = () => false;
