import { API_ENDPOINTS } from '#/core/endpoints';
import { parseJson, storageCacheService } from '#/platform/storageCacheService';

/** The name that a path gets for each operation. */
export type Endpoints = Record<string, string>;

const KEY = 'endPointsStorageKey';

export const getStoredEndpoints = (): Endpoints =>
  parseJson<Endpoints>(storageCacheService.get<string>(KEY)) ?? API_ENDPOINTS;

export function updateEndpoint(name: string, value: string): Endpoints {
  const endpoints = { ...getStoredEndpoints(), [name]: value };
  storageCacheService.set(KEY, JSON.stringify(endpoints));
  return endpoints;
}

/** The names in use. What is changed in the console takes effect when it closes. */
let OCULON_ENDPOINTS_ARRAY: Endpoints = {};

export const setOculonEndpointsArray = (endpoints: Endpoints) => {
  OCULON_ENDPOINTS_ARRAY = endpoints;
};

/** Replaces the last part of a path, if it is the name of an operation. */
export function replaceUrlKeysWithValues(url: string) {
  const name = url.slice(url.lastIndexOf('/') + 1);
  return Object.hasOwn(OCULON_ENDPOINTS_ARRAY, name)
    ? url.slice(0, url.length - name.length) + OCULON_ENDPOINTS_ARRAY[name]
    : url;
}
