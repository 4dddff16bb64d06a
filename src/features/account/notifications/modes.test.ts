/*
 * Checks the switch logic for news channels, the removal of repeated kinds, and the schema's
 * defaults for absent channels.
 */
import { CommunicationMatrixEntry } from './api';
import { isOn, type Mode, onePerKind, withModeChanged } from './modes';

/**
 * SMS is the only channel that is off, so switching it on must give the same result as switching
 * all on.
 */
const modes = { modePush: true, modeEmail: true, modeSms: false };
const all = (on: boolean) => ({ modePush: on, modeEmail: on, modeSms: on });

test.each<[Mode, boolean, object]>([
  ['all', true, all(true)],
  ['all', false, all(false)],
  ['modeSms', true, all(true)],
  ['modePush', false, { ...modes, modePush: false }],
])('switching %s to %s', (mode, turnOn, expected) => {
  expect(withModeChanged(modes, mode, turnOn)).toEqual(expected);
});

test('the switch for all channels is on when each of them is', () => {
  expect([isOn(modes, 'all'), isOn(all(true), 'all')]).toEqual([false, true]);
});

// The third entry repeats Orders with other values; the result must keep the first one and the
// original order.
test('a kind that is listed twice is shown once, with the values of its first entry', () => {
  const entry = (subCategory: string, on: boolean) => ({ communicationTopic: { subCategory }, ...all(on) });
  const [orders, news, again] = [entry('Orders', true), entry('News', true), entry('Orders', false)];
  expect(onePerKind([orders, news, again])).toEqual([orders, news]);
});

// Email is absent and SMS is null; both must come out as false.
test('a channel that the bank leaves out is off', () => {
  const communicationTopic = { subCategory: 'News' };
  const sent = { communicationTopic, modePush: true, modeSms: null };
  expect(CommunicationMatrixEntry(sent)).toEqual({ communicationTopic, ...all(false), modePush: true });
});
