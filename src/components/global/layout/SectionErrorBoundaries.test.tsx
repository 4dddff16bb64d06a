import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { crashReporter } from '#/platform/crashReporter';
import { SectionErrorBoundaries } from './SectionErrorBoundaries';

const failure = new Error('undefined is not a fund');
let isBroken = true;

function Funds() {
  if (isBroken) throw failure;
  return <Text>Funds</Text>;
}

test('a card that fails to render doesn’t affect the others, and can be retried', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(crashReporter, 'recordError');
  await render(
    <SectionErrorBoundaries>
      <Funds />
      <Text>Goals</Text>
    </SectionErrorBoundaries>,
  );
  expect(screen.getByText('Goals')).toBeTruthy();
  expect(screen.queryByText(/not a fund/)).toBeNull();
  expect(report.mock.calls).toEqual([[failure]]);

  isBroken = false;
  await fireEvent.press(screen.getByText('Try Again'));
  expect(screen.getByText('Funds')).toBeTruthy();
});
