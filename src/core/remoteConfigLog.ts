import { parseJson, storageCacheService } from '#/platform/storageCacheService';

/** One of the bank's remote documents as the app last read it. */
export interface RemoteConfigLogEntry {
  key: string;
  value?: unknown;
}

const KEY = 'firebaseFlag';

export const getFirseBaseLogFromStorage = () =>
  parseJson<RemoteConfigLogEntry[]>(storageCacheService.get<string>(KEY));

export const saveFirseBaseLogFromStorage = (log: RemoteConfigLogEntry[]) =>
  storageCacheService.set(KEY, JSON.stringify(log));

/** Notes what the bank's settings were. A document that is read again keeps its place. */
export function updateFirebaseLog(entry: RemoteConfigLogEntry) {
  const log = getFirseBaseLogFromStorage() ?? [];
  const isLogged = log.some(({ key }) => key === entry.key);
  saveFirseBaseLogFromStorage(
    isLogged ? log.map(older => (older.key === entry.key ? entry : older)) : [...log, entry],
  );
}
