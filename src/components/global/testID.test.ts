/*
 * Checks that only Android builds for testing repeat the identifier as an accessibility label, and
 * that no identifier gives no props.
 */
import { Platform } from 'react-native';
import * as build from '#/platform/build';
import testID from './testID';

const silent = { testID: 'total_value' };
const spokenAsLabel = { ...silent, accessible: true, accessibilityLabel: 'total_value' };

test.each([
  ['android', 'test', spokenAsLabel],
  ['android', 'production', silent],
  ['ios', 'test', silent],
  ['ios', 'production', silent],
] as const)('%s, %s build', (os, env, props) => {
  // Replacing the values works because `testID` reads both at each call.
  jest.replaceProperty(Platform, 'OS', os);
  jest.replaceProperty(build, 'isProdEnv', env === 'production');
  expect(testID('total_value')).toEqual(props);
});

test('adds nothing without an identifier', () => {
  expect(testID('')).toEqual({});
});
