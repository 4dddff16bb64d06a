import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseJson, storageCacheService } from '#/platform/storageCacheService';

/** Maps each endpoint to the name that it has in a URL's path. */
export type Endpoints = Record<string, string>;

const KEY = 'endPointsStorageKey';

export const getStoredEndpoints = (): Endpoints =>
  parseJson<Endpoints>(storageCacheService.get<string>(KEY)) ?? API_ENDPOINTS;

export function updateEndpoint(name: string, value: string): Endpoints {
  const endpoints = { ...getStoredEndpoints(), [name]: value };
  storageCacheService.set(KEY, JSON.stringify(endpoints));
  return endpoints;
}

/** The names in use. Changes made in the console take effect when it closes. */
let OCULON_ENDPOINTS_ARRAY: Endpoints = {};

export const setOculonEndpointsArray = (endpoints: Endpoints) => {
  OCULON_ENDPOINTS_ARRAY = endpoints;
};

/** Replaces the last segment of a path, if it is the name of an endpoint. */
export function replaceUrlKeysWithValues(url: string) {
  const name = url.slice(url.lastIndexOf('/') + 1);
  return Object.hasOwn(OCULON_ENDPOINTS_ARRAY, name)
    ? url.slice(0, url.length - name.length) + OCULON_ENDPOINTS_ARRAY[name]
    : url;
}
