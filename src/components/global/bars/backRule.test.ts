import * as navigation from '#/core/navigation/navigation';
import { pressBack } from './backRule';

const journey = { name: 'diy_journey', state: { index: 0 } };
const deepInside = { name: 'diy_journey', state: { index: 1 } };
const plain = { name: 'fund_details' };
const routes = (...names: string[]) => names.map(name => ({ name }));

const goHome = jest.spyOn(navigation, 'goHome').mockReturnValue();
const goBack = jest.spyOn(navigation, 'goBack').mockReturnValue();
const own = jest.fn();
afterEach(() => jest.clearAllMocks());

test.each([
  ['a journey opened by a link', [...routes('splash'), journey], {}, 'home'],
  ['a journey with nothing below it', [journey], { onBackPress: own }, 'home'],
  ['a journey on top of the sign-in', [...routes('landing', 'signInMpin'), journey], {}, 'home'],
  ['a journey on top of the tabs', [...routes('splash', 'landing'), journey], { onBackPress: own }, 'own'],
  ['a later screen of a journey', [...routes('splash'), deepInside], {}, 'back'],
  ['a plain screen', [...routes('landing'), plain], {}, 'back'],
  [
    'a plain screen that leads home',
    [...routes('a', 'b'), plain],
    { navToHome: true, onBackPress: own },
    'home',
  ],
])('Back from %s', (_, stack, rule, way) => {
  jest.spyOn(navigation, 'getRootState').mockReturnValue({ routes: stack } as never);
  expect(pressBack(rule)).toBe(true);
  const taken = { home: goHome, own, back: goBack };
  for (const [name, spy] of Object.entries(taken))
    expect([name, spy.mock.calls.length]).toEqual([name, name === way ? 1 : 0]);
});
