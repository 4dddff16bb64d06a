/*
 * Runs two native animations on simulated time, ends one by stopping it, and checks what both
 * callbacks receive.
 */
import { expect, test } from './phone';

test('an animation that the phone runs itself reports its end', async ({ phone }) => {
  await phone.start('NEW');
  const { Animated } = phone.simulated.module('node_modules/react-native/index.js');
  const ends: object[] = [];
  const start = (duration: number) => {
    const value = new Animated.Value(0);
    const config = { toValue: 1, duration, useNativeDriver: true };
    Animated.timing(value, config).start((end: object) => ends.push(end));
    return value;
  };
  const interrupted = start(1000);
  start(200);
  await phone.wait(400);
  interrupted.stopAnimation();
  await phone.wait(100);
  // The shorter one ends at 200 ms, the longer one is stopped at 400, hence this order.
  expect(ends).toMatchObject([{ finished: true, value: 1 }, { finished: false }]);
});
