import * as navigation from '#/core/navigation/navigation';
import { handleBack } from './handleBack';

const journey = { name: 'diy_journey', state: { index: 0 } };
const deepInside = { name: 'diy_journey', state: { index: 1 } };
const plain = { name: 'fund_details' };
const routes = (...names: string[]) => names.map(name => ({ name }));

const goHome = jest.spyOn(navigation, 'goHome').mockReturnValue();
const goBack = jest.spyOn(navigation, 'goBack').mockReturnValue();
const onBackPress = jest.fn();

test.each([
  ['a journey opened by a link', [...routes('splash'), journey], {}, 'home'],
  ['a journey with nothing below it', [journey], { onBackPress }, 'home'],
  ['a journey on top of the sign-in', [...routes('landing', 'signInMpin'), journey], {}, 'home'],
  ['a journey on top of the tabs', [...routes('splash', 'landing'), journey], { onBackPress }, 'onBackPress'],
  ['a later screen of a journey', [...routes('splash'), deepInside], {}, 'back'],
  ['a plain screen', [...routes('landing'), plain], {}, 'back'],
  ['a plain screen that leads home', [...routes('a', 'b'), plain], { navToHome: true, onBackPress }, 'home'],
])('Back from %s', (_, stack, options, expected) => {
  jest.spyOn(navigation, 'getRootState').mockReturnValue({ routes: stack } as never);
  expect(handleBack(options)).toBe(true);
  const handlers = { home: goHome, onBackPress, back: goBack };
  for (const [name, spy] of Object.entries(handlers))
    expect([name, spy.mock.calls.length]).toEqual([name, name === expected ? 1 : 0]);
});
