import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { sleep } from '#/core/clock';
import { Ticker } from './Ticker';

const isMoving = () => {
  for (let part = screen.getByText('Markets are closed.').parent; part; part = part.parent)
    if (StyleSheet.flatten(part.props.style)?.transform) return true;
  return false;
};

test.each([
  ['off', true],
  ['on', false],
])('with the screen reader %s, the text moves: %s', async (state, moves) => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(state === 'on');
  await render(<Ticker text="Markets are closed." />);
  expect(isMoving()).toBe(moves);
});

test.each([true, false])('it moves only while its page is in front: %s', async isFocused => {
  const page = { isFocused: () => isFocused, addListener: () => () => {} };
  await render(
    <NavigationContext value={page as never}>
      <Ticker text="Markets are closed." />
    </NavigationContext>,
  );
  const label = screen.getByText('Markets are closed.').parent!;
  await fireEvent(label, 'layout', { nativeEvent: { layout: { width: 300 } } });
  const place = () => JSON.stringify(label.parent!.props.jestAnimatedStyle.value);
  const start = place();
  await sleep(200);
  expect(place() !== start).toBe(isFocused);
});
