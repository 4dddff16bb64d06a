import { createMMKV } from 'react-native-mmkv';

/**
 * The phone's persistent storage for texts. Not for secrets: anybody with access to the phone's files can read them.
 */
export const keyValueStore = createMMKV({ id: 'plenvia' });
