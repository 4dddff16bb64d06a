import { routeText } from './trackArrival';

const inner = (index: number) => ({ index, routes: [{ name: 'home' }, { name: 'more' }] });

test.each([
  [{ name: 'splash' }, 'splash'],
  [{ name: 'landing', params: { screen: 'dashboard' }, state: inner(0) }, 'landing - dashboard'],
  [{ name: 'landing', state: inner(1) }, 'landing - more'],
  [{ name: 'landing', state: inner(0) }, 'landing'],
])('%j is "%s" on the trail', (route, text) => {
  expect(routeText({ index: 1, routes: [{ name: 'splash' }, route] })).toBe(text);
});
