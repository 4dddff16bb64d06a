import { createMMKV } from 'react-native-mmkv';

/**
 * The phone's persistent storage for texts. Anyone with access to the phone's files can read it, so it holds no
 * secrets.
 */
export const keyValueStore = createMMKV({ id: 'plenvia' });
