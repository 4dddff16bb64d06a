/** Browsers don't reveal whether a screen reader is on. */
export const isScreenReaderOn = async () => false;

export const useScreenReader = () => false;
