import { AxiosError, AxiosHeaders, type AxiosResponse, CanceledError } from 'axios';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { getFirseBaseLogFromStorage, updateFirebaseLog } from '#/core/remoteConfigLog';
import { keyValueStore } from '#/platform/keyValueStore';
import {
  asCurl,
  asJson,
  cleanUrl,
  clearApiLogs,
  logAPIErrorResponseForOculon,
  logAPIResponseForOculon,
  oculonApiResponseLog,
} from './apiLog/apiLog';
import {
  getStoredEndpoints,
  replaceUrlKeysWithValues,
  setOculonEndpointsArray,
  updateEndpoint,
} from './endpoints';
import {
  addEnvironmentItem,
  getEnvironmentArrayFromStorage,
  saveEnvironment,
  saveEnvironmentArray,
} from './environments';

beforeEach(clearApiLogs);

const config = (url: string) => ({
  baseURL: 'https://bank.example/api',
  url,
  method: 'post',
  data: '{"a":1}',
  headers: AxiosHeaders.from({ authorization: "it's secret" }),
});

const reply = (url: string, more: Partial<AxiosResponse> = {}): AxiosResponse => ({
  config: config(url),
  status: 200,
  statusText: '',
  headers: { DATE: new Date(Date.now() - 2000).toUTCString() },
  data: { id: 7 },
  request: { responseURL: `https://bank.example/api/${url}`, response: '{"id": 7}' },
  ...more,
});

test('logs the last 200 calls with their raw requests and responses, newest first', () => {
  logAPIResponseForOculon(reply('first'));
  logAPIResponseForOculon(reply('there/?a=1%20b&&a=2%20%26=&plus=a+b&none&bad=%E0'));
  const [newest, older] = oculonApiResponseLog;
  expect(older.url).toBe('https://bank.example/api/first');
  expect(newest).toMatchObject({
    method: 'POST',
    requestData: '{"a":1}',
    response: '{"id": 7}',
    success: true,
    queryParam: { a: '2 &', plus: 'a+b', none: undefined, bad: '%E0' },
  });
  expect(Number(newest.time)).toBeGreaterThanOrEqual(2000);
  expect(JSON.parse(asJson(newest))).toMatchObject({ finalCleanURL: 'https://bank.example/api/there' });
  for (let calls = 0; calls < 300; calls++) logAPIResponseForOculon(reply('more'));
  expect(oculonApiResponseLog).toHaveLength(200);
});

test.each([
  [
    'a refusal with a message',
    new AxiosError('Request failed', '', config('x'), null, {
      ...reply('x'),
      status: 400,
      data: { error: { message: 'No.' } },
    }),
    { status: 400, message: 'No.' },
  ],
  [
    'a call that was never sent',
    new CanceledError('Network Error', config('x')),
    { message: 'Network Error' },
  ],
  ['something else', {} as AxiosError, { message: 'Not a valid Request', url: '' }],
])('%s is logged too', (_, failure, entry) => {
  logAPIErrorResponseForOculon(failure as AxiosError<null>);
  expect(oculonApiResponseLog[0]).toMatchObject({
    url: 'https://bank.example/api/x',
    success: false,
    ...entry,
  });
  expect(asCurl(oculonApiResponseLog[0])).toMatch(/' $/);
});

test('quotes a call safely for the shell', () => {
  logAPIResponseForOculon(reply("a%27;rm -rf '~'"));
  expect(asCurl(oculonApiResponseLog[0])).toBe(
    `curl -X POST 'https://bank.example/api/a'\\'';rm -rf '\\''~'\\''' -H 'authorization: it'\\''s secret'`,
  );
  expect(cleanUrl(' https://a.example/%zz/?b ')).toBe('https://a.example/%zz');
});

test('uses an endpoint’s new name once it takes effect, and leaves the original table unchanged', () => {
  const path = 'Cart/5/fetchCartByAccountId';
  updateEndpoint('fetchCartByAccountId', ' elsewhere/cart ');
  expect(replaceUrlKeysWithValues(path)).toBe(path);
  setOculonEndpointsArray(getStoredEndpoints());
  expect(replaceUrlKeysWithValues(path)).toBe('Cart/5/ elsewhere/cart ');
  expect(replaceUrlKeysWithValues(`${path}?a=1`)).toBe(`${path}?a=1`);
  expect(replaceUrlKeysWithValues(`${path}/`)).toBe(`${path}/`);
  expect(replaceUrlKeysWithValues('Cart/toString')).toBe('Cart/toString');
  expect(API_ENDPOINTS.fetchCartByAccountId).toBe('fetchCartByAccountId');
});

test('leaves the path of every endpoint as it is until a tester changes it', () => {
  setOculonEndpointsArray(API_ENDPOINTS);
  const paths = Object.values(API_ENDPOINTS);
  expect(paths.map(replaceUrlKeysWithValues)).toEqual(paths);
});

test('connects to the chosen bank from the next start, and to the newer of two with the same name', () => {
  const started = () => {
    let address = '';
    jest.isolateModules(() => {
      jest.doMock('#/platform/keyValueStore', () => ({ keyValueStore }));
      address = require('#/platform/build').selectedBaseUrl;
    });
    return address;
  };
  const usual = started();
  const older = addEnvironmentItem(getEnvironmentArrayFromStorage(), 'https://old.example', 'mine');
  saveEnvironmentArray(addEnvironmentItem(older, 'https://new.example/ ', 'mine'));
  expect(started()).toBe(usual);
  saveEnvironment('mine');
  expect(started()).toBe('https://new.example');
  saveEnvironment('gone');
  expect(started()).toBe(usual);
});

test('a remote document that is read again keeps its place in the log', () => {
  updateFirebaseLog({ key: 'App Config', value: { a: 1 } });
  updateFirebaseLog({ key: 'Message' });
  updateFirebaseLog({ key: 'App Config', value: { a: 2 } });
  expect(getFirseBaseLogFromStorage()).toEqual([{ key: 'App Config', value: { a: 2 } }, { key: 'Message' }]);
});
