import { API_ENDPOINTS } from '#/core/endpoints';
import { parseJson, storageCacheService } from '#/platform/storageCacheService';

/** What stands in a path for the name of an operation. */
export type Endpoints = Record<string, string>;

const KEY = 'endPointsStorageKey';

export const getStoredEndpoints = (): Endpoints =>
  parseJson<Endpoints>(storageCacheService.get<string>(KEY)) ?? API_ENDPOINTS;

export function updateEndpoint(name: string, value: string): Endpoints {
  const endpoints = { ...getStoredEndpoints(), [name]: value };
  storageCacheService.set(KEY, JSON.stringify(endpoints));
  return endpoints;
}

/** Those in force. What is changed in the console holds once it is closed. */
let OCULON_ENDPOINTS_ARRAY: Endpoints = {};

export const setOculonEndpointsArray = (endpoints: Endpoints) => {
  OCULON_ENDPOINTS_ARRAY = endpoints;
};

/** A call's path with its last part replaced, when that is the name of an operation. */
export function replaceUrlKeysWithValues(url: string) {
  const name = url.slice(url.lastIndexOf('/') + 1);
  return Object.hasOwn(OCULON_ENDPOINTS_ARRAY, name)
    ? url.slice(0, url.length - name.length) + OCULON_ENDPOINTS_ARRAY[name]
    : url;
}
