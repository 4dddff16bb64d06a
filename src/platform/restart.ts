import { reloadAppAsync } from 'expo';

/** Restarts the app, as if it had been opened from its icon. */
export const restartApp = () => void reloadAppAsync().catch(() => {});
