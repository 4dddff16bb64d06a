import { now } from '#/core/clock';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { currentEnvironment, environments } from '#/platform/build';
import { storageCacheService } from '#/platform/storageCacheService';

/** A bank environment that testers can choose. `dateTime` is when a tester added it, and empty for the build's own. */
export interface EnvironmentEntry {
  id: number;
  name: string;
  baseUrl: string;
  dateTime: string;
}

/** `platform/build` reads these at the next start. */
const KEYS = { environment: 'selectedEnvironment', environments: 'updatedEnvironmentArray' };

const newId = () => Math.floor(Math.random() * 1_000_000);

/** The environments that come with the build. */
const EnvironmentArray: EnvironmentEntry[] = Object.entries(environments).map(([name, { baseUrl }]) => ({
  id: newId(),
  name,
  baseUrl,
  dateTime: '',
}));

export const getEnvironmentFromStorage = () =>
  storageCacheService.get<string>(KEYS.environment) ?? currentEnvironment;

export const saveEnvironment = (name: string) => storageCacheService.set(KEYS.environment, name);

export const getEnvironmentArrayFromStorage = () =>
  storageCacheService.get<EnvironmentEntry[]>(KEYS.environments) ?? EnvironmentArray;

export const saveEnvironmentArray = (list: EnvironmentEntry[]) =>
  storageCacheService.set(KEYS.environments, list);

/** "5-Aug-2026 at 3:07 PM" */
const currentTimeText = () => formatDateWithCustomFormat(now(), 'D-MMM-YYYY [at] h:mm A');

/** Returns the list with a new environment in front. */
export const addEnvironmentItem = (
  list: EnvironmentEntry[],
  baseUrl: string,
  name: string,
): EnvironmentEntry[] => [{ id: newId(), name, baseUrl, dateTime: currentTimeText() }, ...list];
