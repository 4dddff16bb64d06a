import { createMMKV } from 'react-native-mmkv';

/** The phone's lasting store of texts. Anyone with the phone's files can read it: no secrets. */
export const keyValueStore = createMMKV({ id: 'plenvia' });
