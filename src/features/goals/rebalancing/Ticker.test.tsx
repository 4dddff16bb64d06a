import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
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
