import { selectedBaseUrl } from '#/platform/build';
import { cacheService, localAuthKeys } from '../cache';
import { bankHeaders } from './bankHeaders';

test.each([
  [`${selectedBaseUrl}/Reporting`, 'token'],
  [`${selectedBaseUrl}.thief.example/Reporting`, undefined],
  ['https://brochures.example/plan.pdf?signature=1', undefined],
])('%s', async (address, authorization) => {
  await cacheService.set(localAuthKeys.token, 'token');
  expect(await bankHeaders(address)).toEqual(authorization ? { authorization } : {});
});
