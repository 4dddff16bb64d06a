import { classifyRefusal, conflictOfSignIn, screenAfterSignIn } from './rules';

test.each([
  ['mpin', { statusCode: 471 }, 'reset'],
  ['mpin', { extra: { systemcode: 1443 } }, 'deregistered'],
  ['mpin', { extra: { systemcode: 1033 } }, 'deregistered'],
  ['mpin', { extra: { systemcode: 1230 } }, 'locked'],
  ['mpin', { message: 'Incorrect mPIN' }, 'other'],
  ['biometrics', { extra: { systemcode: 1012 } }, 'deregistered'],
  ['biometrics', { extra: { systemcode: 1230 } }, 'other'],
] as const)('%s refused with %j: %s', (method, refusal, effect) => {
  expect(classifyRefusal(refusal, method)).toBe(effect);
});

test.each([
  ['none', {}, null],
  [
    'too many phones',
    { isDeviceCreation: true, requiredExistingDeviceDeLinking: true, oldDeviceUniqueId: 'old' },
    { kind: 'deviceLimit', device: 'old' },
  ],
  [
    'too many phones, and another customer’s phone',
    {
      isDeviceCreation: true,
      requiredExistingDeviceDeLinking: true,
      oldDeviceUniqueId: 'old',
      isSomeOtherUserBindedAlready: true,
    },
    { kind: 'deviceLimit', device: 'old' },
  ],
  [
    'too many phones, this one among them',
    { requiredExistingDeviceDeLinking: true, oldDeviceUniqueId: 'old' },
    null,
  ],
  [
    'another customer’s phone',
    { isSomeOtherUserBindedAlready: true },
    { kind: 'boundToAnother', device: 'this' },
  ],
])('conflict: %s', (_, reply, conflict) => {
  expect(conflictOfSignIn(reply, 'this')).toEqual(conflict);
});

const customer = { id: 1, primaryAccounts: [{ id: 5 }] };
const fund = (isLoginRequired: boolean) => ({ filterSchemeData: 'nfo?instrumentSearch=9', isLoginRequired });
const link = { isLogin: true, page: 'deposits/1' };

const nothingBegun = {
  user: customer,
  isOnboarded: true,
  preLoginId: null,
  preLoginGoal: false,
  preLoginModel: false,
  preLoginFd: false,
  preLoginInsurance: false,
  deepLinkStatus: null,
  isCasFlow: false,
};

test.each([
  ['a deposit wins over a link', { preLoginFd: true, deepLinkStatus: link }, 'deposits'],
  ['a goal waits for the account', { preLoginGoal: true, isOnboarded: false }, 'landing'],
  ['a goal wins over a deposit', { preLoginGoal: true, preLoginFd: true }, 'preLoginChoice'],
  ['a link wins over a statement import', { deepLinkStatus: link, isCasFlow: true }, { page: 'deposits/1' }],
  ['a fund', { fund: fund(true) }, { page: 'nfo?instrumentSearch=9' }],
  ['a fund, before the account is ready', { fund: fund(true), isOnboarded: false }, 'landing'],
  ['a statement import', { isCasFlow: true }, 'statementImport'],
  ['a fund for customers, without an account', { fund: fund(true), user: { id: 1 } }, 'signUp'],
  [
    'a fund for everybody, without an account',
    { fund: fund(false), user: { id: 1 } },
    { page: 'nfo?instrumentSearch=9' },
  ],
  ['nothing, without an account', { user: { id: 1 }, isCasFlow: true }, 'landing'],
  ['nothing', {}, 'landing'],
])('after a sign-in: %s', (_, begun, end) => {
  expect(screenAfterSignIn({ ...nothingBegun, ...begun })).toEqual(end);
});
