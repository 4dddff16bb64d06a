/** Browsers don't tell. */
export const isScreenReaderOn = async () => false;

export const useScreenReader = () => false;
