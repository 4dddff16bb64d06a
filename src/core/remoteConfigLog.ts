import { parseJson, storageCacheService } from '#/platform/storageCacheService';
import { array, type Infer, object, required, string, unknown } from './schema';

/** One of the bank's remote documents as the app last read it. */
const RemoteConfigLogEntry = object({ key: required(string), value: unknown });
export type RemoteConfigLogEntry = Infer<typeof RemoteConfigLogEntry>;

const RemoteConfigLog = array(RemoteConfigLogEntry);

const KEY = 'firebaseFlag';

export const getFirseBaseLogFromStorage = () =>
  RemoteConfigLog(parseJson(storageCacheService.get<string>(KEY)));

export const saveFirseBaseLogFromStorage = (log: RemoteConfigLogEntry[]) =>
  storageCacheService.set(KEY, JSON.stringify(log));

/** Logs a remote document for the developer console. One that is read again replaces its earlier entry. */
export function updateFirebaseLog(entry: RemoteConfigLogEntry) {
  const log = getFirseBaseLogFromStorage() ?? [];
  const isLogged = log.some(({ key }) => key === entry.key);
  saveFirseBaseLogFromStorage(
    isLogged ? log.map(older => (older.key === entry.key ? entry : older)) : [...log, entry],
  );
}
