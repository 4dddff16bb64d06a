import { Api } from '../http/Api';
import { refreshUser } from '../session/customer';
import { useStore } from '../store';
import { updateUserData } from './userData';

jest.mock('#/platform/secureStore', () => ({
  secureStore: { get: async () => '"token"', set: async () => {} },
}));

const customer = {
  id: 1,
  primaryAccounts: [
    { id: 5, riskProfileId: 2 },
    { id: 6, riskProfileId: 4 },
  ],
};
const reply = (data: unknown) => ({ status: 200, data }) as never;

beforeEach(() => {
  useStore.setState({ user: customer, profiles: [{ id: 4, name: 'Bold' }], savedRiskProfile: null });
});

test('the last account determines the risk profile, and an unknown profile counts as none', async () => {
  const get = jest.spyOn(Api, 'get').mockResolvedValue(reply(customer));
  await updateUserData();
  expect(useStore.getState().savedRiskProfile).toEqual({ id: 4, name: 'Bold' });

  get.mockResolvedValue(reply({ ...customer, primaryAccounts: [{ id: 5, riskProfileId: 9 }] }));
  await updateUserData();
  expect(useStore.getState().savedRiskProfile).toEqual({ id: 0, name: '' });
});

test('the customer’s record is kept if the bank can’t be reached, and isn’t restored if they have signed out', async () => {
  const get = jest.spyOn(Api, 'get').mockResolvedValue({ data: null } as never);
  await expect(updateUserData()).rejects.toThrow();
  expect(useStore.getState().user).toBe(customer);

  get.mockImplementation(async () => {
    useStore.setState({ user: null });
    return reply(customer);
  });
  await updateUserData();
  expect(useStore.getState().user).toBeNull();
});

test.each([
  [0, 1],
  [1, 0],
])(
  'an old answer doesn’t undo what the customer has changed since (%d comes before %d)',
  async (...order) => {
    const profiles = [2, 4].map(id => ({ id, name: `Profile ${id}` }));
    useStore.setState({ profiles });
    const records = profiles.map(({ id }) => ({
      ...customer,
      primaryAccounts: [{ id: 6, riskProfileId: id }],
    }));
    const answers: (() => void)[] = [];
    jest.spyOn(Api, 'get').mockImplementation(() => {
      const record = records[answers.length];
      return new Promise(resolve => void answers.push(() => resolve(reply(record))));
    });
    const reads = [updateUserData(), refreshUser()];
    await new Promise(setImmediate);
    for (const turn of order) {
      answers[turn]?.();
      await new Promise(setImmediate);
      expect(useStore.getState().user).not.toEqual(records[0]);
    }
    await Promise.all(reads);
    expect(useStore.getState()).toMatchObject({ user: records[1], savedRiskProfile: { id: 4 } });
  },
);

test('a guest’s choice on this phone isn’t given to a customer who has signed in meanwhile', async () => {
  useStore.setState({ user: null });
  jest.spyOn(Api, 'get').mockImplementation(async () => {
    useStore.setState({ user: customer });
    return reply([{ preLoginUser: { userData: { riskProfile: { id: 4, name: 'Bold' } } } }]);
  });
  await updateUserData();
  expect(useStore.getState().savedRiskProfile).toBeNull();
});

test('without an account, the profile is the one chosen on this phone', async () => {
  useStore.setState({ user: null });
  const riskProfile = { id: 4, name: 'Bold, once' };
  jest.spyOn(Api, 'get').mockResolvedValue(reply([{ preLoginUser: { userData: { riskProfile } } }]));
  await updateUserData();
  expect(useStore.getState().savedRiskProfile).toEqual({ id: 4, name: 'Bold' });
});
