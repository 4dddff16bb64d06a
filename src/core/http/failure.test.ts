import { fetchUserDetailsByToken } from '../session/session';
import { classifyError, isUnauthorizedError } from './failure';

test.each([
  ['[Error: UnAuthorized 401]', true],
  [new Error('UnAuthorized 401'), true],
  [{ status: 401 }, true],
  [{ status: 403 }, false],
  [undefined, false],
])('tells whether %j is a 401', (error, is) => expect(isUnauthorizedError({ error })).toBe(is));

test('a read without a token counts as signed out, so no call may follow it', async () => {
  expect(await fetchUserDetailsByToken().catch(classifyError)).toBe('signedOut');
});
