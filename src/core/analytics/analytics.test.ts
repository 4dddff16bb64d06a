import { renderHook } from '@testing-library/react-native';
import { useStore } from '../store';
import type { AppUser } from '../types';
import {
  type AnalyticsContext,
  getUserType,
  handlingClickEvent,
  registerEventLog,
  trackErrorEvent,
  trackPageLoadEvent,
  useHandleAdobeEvents,
} from './analytics';

const log = jest.fn();
registerEventLog(log);
const lastEvent = () => log.mock.lastCall[2];

const guest = { loginStatus: 'Guest', previousRouteName: 'Landing' } as AnalyticsContext;
const customer = { ...guest, loginStatus: 'Logged In' };

beforeEach(() => useStore.setState(useStore.getInitialState()));

test.each([
  ['Discover', guest, 'Discover-PreLogin', undefined],
  ['Discover', customer, 'Discover', undefined],
  ['Intro', guest, 'Intro', true],
  ['Onboarding-CAS', guest, 'Onboarding-CAS', true],
  [undefined, guest, undefined, undefined],
])('channel %s', (channel, adobeObj, sent, isChannelUpdateRequired) => {
  trackPageLoadEvent('Page', { channel, adobeObj, isChannelUpdateRequired: true });
  expect(lastEvent()).toMatchObject({
    pagename: 'Page',
    '&&event': 'pageload',
    previousRouteName: 'Landing',
  });
  expect(lastEvent().channel).toBe(sent);
  expect(lastEvent().isChannelUpdateRequired).toBe(isChannelUpdateRequired);
});

test('only the first page after a campaign link carries the campaign', () => {
  useStore.setState({ utmParams: { utm_source: 'mail', utm_medium: 'm', utm_campaign: 'c' } });
  trackPageLoadEvent('First');
  expect(lastEvent()).toMatchObject({ utmsource: 'mail', utmmedium: 'm', utmcampaign: 'c' });
  trackPageLoadEvent('Second');
  expect(lastEvent()).not.toHaveProperty('utmsource');
  expect(useStore.getState()).toMatchObject({ prevRoute: 'Second', pageLoadObj: lastEvent() });
});

test('a click carries its key and extras, but not the previous page', () => {
  handlingClickEvent('Page', 'Verify', undefined, 'Discover', customer, { key: 'regstart' }, { index: 3 });
  expect(lastEvent()).toMatchObject({
    linktype: 'cta',
    '&&event': 'linkclick, regstart',
    key: 'regstart',
    index: 3,
  });
  expect(lastEvent()).not.toHaveProperty('previousRouteName');
  handlingClickEvent(undefined, 'Nowhere');
  expect(log).toHaveBeenCalledTimes(1);
});

test('an error belongs to the page that was loaded last', () => {
  trackErrorEvent('Oops');
  expect(lastEvent()).toEqual({ linkname: 'Oops', '&&event': 'linkclick, errortriggered' });
  trackPageLoadEvent('Page');
  trackErrorEvent('Oops');
  expect(lastEvent()).toMatchObject({ pagename: 'Page', linkname: 'Oops' });
});

test("a screen's events contain the customer, the channel and the previous page", async () => {
  useStore.setState({
    currentChannel: 'Dashboard',
    user: { id: 1, appUserStatus: 13, investorDetails: { appUserId: 7 } },
  });
  const { result } = await renderHook(() => useHandleAdobeEvents('Page'));
  trackPageLoadEvent('Before');
  result.current.handlePageLoadEvent();
  expect(lastEvent()).toMatchObject({
    channel: 'Dashboard',
    userType: 'ETB',
    customerCoRelationId: 7,
    previousRouteName: 'Before',
  });
});

test.each([
  [undefined, 'Unknown'],
  [0, 'Unknown'],
  [1, 'Unknown'],
  [2, 'NTB'],
  [5, 'ETB'],
])('a user with status %s is of type %s', (appUserStatus, type) => {
  expect(getUserType({ id: 1, appUserStatus } as AppUser)).toBe(type);
});
