import { screen } from '@testing-library/react-native';
import { changeDate, isoStringOf } from '#/core/dates/dates';
import { show } from '#/testing/phone';
import { GoalCard } from './GoalCard';

test.each([
  [0, 0],
  [1, 1],
])('a goal that ends in %d days has %d edit buttons', async (days, pens) => {
  const endDate = isoStringOf(changeDate(days, 'day').endOf('day'));
  await show(<GoalCard item={{ id: 7001, name: 'Car', type: 2, endDate }} />);
  expect(await screen.findByText('Car')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button', { name: 'Edit' })).toHaveLength(pens);
});
