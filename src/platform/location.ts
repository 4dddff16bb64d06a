/** Network scans need to know where the phone is. Nothing asks an iPhone's owner yet. */
export const askForLocation = async () => false;
