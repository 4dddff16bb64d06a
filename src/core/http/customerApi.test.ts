import { callsTo, fault, signIn } from '#/testing/phone';
import { customerApi } from './customerApi';
import { classifyError } from './failure';

test.each(['get', 'post', 'put', 'patch'] as const)(
  'a %s with an expired token is repeated with a fresh one',
  async method => {
    await signIn('FULL');
    fault('here', 401);
    fault('here', 200, { body: { is: 'done' } });
    expect((await customerApi[method]('here', { params: { id: 7 } })).data).toEqual({ is: 'done' });
    const [refused, repeated] = callsTo('here');
    expect(callsTo('recreateToken')).toHaveLength(1);
    expect(refused).toMatchObject({ status: 401 });
    expect(repeated).toEqual({ ...refused, status: 200 });
  },
);

test.each([
  ['a refusal without a reason', 403, {}, 'refused'],
  ['a refusal with data for the app', 471, { error: { message: { heading: 'No.' } } }, 'refused'],
  ['a server error', 500, {}, 'unknown'],
  ['a lost connection', 0, {}, 'unknown'],
  ['the end of the session', 461, {}, 'signedOut'],
])('%s is thrown, even if nobody reads the reply', async (_, status, body, failure) => {
  await signIn('FULL');
  fault('here', status, { body });
  expect(await customerApi.post('here').catch(classifyError)).toBe(failure);
});
