import { reloadAppAsync } from 'expo';

/** Starts the app anew, as from its icon. */
export const restartApp = () => void reloadAppAsync().catch(() => {});
