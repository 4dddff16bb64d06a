import { fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { PinValidationCode } from './PinValidationCode';

jest.mock('#/platform/build', () => ({ ...jest.requireActual('#/platform/build'), isAndroid: true }));

test('an MPIN field clears the clipboard each time that it gets the focus, but not with each digit', async () => {
  const clear = jest.fn();
  NativeModules.ClipboardCleaner = { clear };
  const field = (value: string) => <PinValidationCode contextMenuHidden value={value} setValue={() => {}} />;
  const { rerender } = await render(field(''));
  for (const times of [1, 2]) {
    await fireEvent(screen.getByLabelText('mPIN'), 'focus');
    for (const value of ['1', '13', '']) await rerender(field(value));
    expect(clear).toHaveBeenCalledTimes(times);
  }
});
