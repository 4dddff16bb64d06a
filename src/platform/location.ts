/** Network scans need the phone's location. On an iPhone the app doesn't ask for it yet. */
export const askForLocation = async () => false;
