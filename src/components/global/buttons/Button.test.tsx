import { act, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('two presses that come at once are one; a later one counts again', async () => {
  const pay = jest.fn();
  await render(<Button label="Pay" onPress={pay} />);
  const press = () => screen.getByRole('button').props.onClick();
  await act(async () => {
    press();
    press();
  });
  expect(pay).toHaveBeenCalledTimes(1);
  await new Promise(resolve => setTimeout(resolve));
  await act(async () => press());
  expect(pay).toHaveBeenCalledTimes(2);
});
