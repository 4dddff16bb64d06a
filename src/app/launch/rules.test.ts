import { isOlderVersion, isUpgradeInProgress, screenAfterLaunch } from './rules';

const at = (seconds: number) => ({ seconds, nanoseconds: 0 });

test.each([
  [99_999, false],
  [100_000, true],
  [200_000, true],
  [200_001, false],
])('an upgrade from 100 s to 200 s, at %d ms', (now, isOpen) => {
  expect(isUpgradeInProgress({ isFCDown: true, startTime: at(100), endTime: at(200) }, now)).toBe(isOpen);
  expect(isUpgradeInProgress({ isFCDown: false, startTime: at(100), endTime: at(200) }, now)).toBe(false);
});

test.each([
  ['1.2.10', '1.3', true],
  ['1.10', '1.9', false],
  ['2.0', '1.9.9', false],
  ['1.2', '1.2.1', false],
  ['1.2', '1.2', false],
])('%s is behind %s: %s', (installed, latest, isBehind) => {
  expect(isOlderVersion(installed, latest)).toBe(isBehind);
});

const link = (isLogin: boolean, page: string) => ({ isLogin, page });
const withMpin = { mpinSetup: true, appUserId: 7 };

test.each([
  [
    'a customer with an MPIN, even if a link is waiting',
    { device: withMpin, link: link(false, 'set_goals') },
    'mpin',
  ],
  ['an MPIN without an owner', { device: { mpinSetup: true } }, 'home'],
  [
    'a new phone, even if a link is waiting',
    { isNewDevice: true, link: link(false, 'set_goals') },
    'introduction',
  ],
  ['a link for customers', { link: link(true, 'deposits/1') }, 'signUp'],
  [
    'a fund for customers',
    { fund: { filterSchemeData: 'mutualFund?instrumentSearch=1', isLoginRequired: true } },
    'signUp',
  ],
  ['a link for everybody', { link: link(false, 'set_goals') }, { page: 'set_goals' }],
  [
    'a fund house for everybody',
    { fund: { filterSchemeData: 'mutualFund?instrumentSearch=abc' } },
    { page: 'mutualFund?instrumentSearch=abc' },
  ],
  ['nothing', {}, 'home'],
])('%s', (_, state, end) => {
  expect(screenAfterLaunch({ device: {}, isNewDevice: false, link: null, ...state })).toEqual(end);
});
