import { isUnauthorizedError } from './failure';

test.each([
  ['[Error: UnAuthorized 401]', true],
  [new Error('UnAuthorized 401'), true],
  [{ status: 401 }, true],
  [{ status: 403 }, false],
  [undefined, false],
])('tells whether %j is a 401', (error, is) => expect(isUnauthorizedError({ error })).toBe(is));
