/*
 * Checks the ring's dash pattern at an ordinary percentage and at a negative one, which must leave
 * the ring empty.
 */
import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { show } from '#/testing/phone';
import { store } from '../../store/store';
import { Contribution } from './Contribution';

test.each([
  [25, 0.25],
  [-13.41, 0],
])('with a contribution of %d%%, the filled part of the ring is %d', async (percentage, part) => {
  await show(
    <Provider store={store}>
      <Contribution percentage={percentage} />
    </Provider>,
  );
  // Of the two circles only the progress one sets a dash pattern, so the first match is the right
  // one.
  const [{ props }] = screen.container.queryAll(node => Boolean(node.props.strokeDasharray));
  const [filled, whole] = props.strokeDasharray.map(Number);
  expect(filled / whole).toBeCloseTo(part);
});
