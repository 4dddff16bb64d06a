import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { useStore } from '#/core/store';
import { SVGCode, SVGGoalIcon, SVGIcon } from './logos';

const LOGO = '<svg viewBox="0 0 10 10"><path d="M0 0h9"/></svg>';
const TARGET = '30x30 30'; // the placeholder for a missing picture: its canvas and its viewBox

beforeEach(() => useStore.setState({ serviceProviderLogo: { 7: LOGO }, goalLogo: { 3: LOGO } }));

test.each<[ReactElement, string | undefined]>([
  [<SVGIcon key="" xml={7} width={40} height={40} />, '40x40 10'],
  [<SVGIcon key="" xml="7" width={40} height={40} />, '40x40 10'],
  [<SVGIcon key="" xml={8} width={40} height={40} />, undefined],
  [<SVGGoalIcon key="" xml={3} width={16} height={16} />, '16x16 10'],
  [<SVGGoalIcon key="" xml="" width={16} height={16} />, TARGET],
  [<SVGCode key="" xml={LOGO} />, '90x50 10'],
  [<SVGCode key="" xml={LOGO} width={0} height={80} />, '90x80 10'],
  [<SVGCode key="" xml="" width={120} height={120} />, TARGET],
  [<SVGCode key="" xml="no svg" />, TARGET],
])('%#', async (logo, expected) => {
  const root = (await render(logo)).toJSON();
  const { bbWidth, bbHeight, vbWidth } = root?.props ?? {};
  expect(root ? `${bbWidth}x${bbHeight} ${vbWidth}` : undefined).toBe(expected);
});

test('a goal keeps its placeholder until the logos arrive', async () => {
  useStore.setState({ goalLogo: null });
  const { toJSON } = await render(<SVGGoalIcon xml={3} customGoalType="small" width={50} height={50} />);
  const width = () => toJSON()?.props.bbWidth;
  expect(width()).toBeLessThan(30);
  await act(() => useStore.setState({ goalLogo: { 3: LOGO } }));
  expect(width()).toBe(50);
});
