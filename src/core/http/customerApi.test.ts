import { callsTo, fault, signIn } from '#/testing/phone';
import { customerApi } from './customerApi';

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
