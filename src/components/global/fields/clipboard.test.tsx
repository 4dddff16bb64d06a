import { fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import * as screenFocus from '#/core/navigation/useIsScreenFocused';
import { PinValidationCode } from './PinValidationCode';

jest.mock('#/platform/build', () => ({ ...jest.requireActual('#/platform/build'), isAndroid: true }));

test('an MPIN field clears the clipboard when its page opens, and with each focus and change of the selection', async () => {
  const clear = jest.fn();
  NativeModules.ClipboardCleaner = { clear };
  const field = () => <PinValidationCode contextMenuHidden value="" setValue={() => {}} />;
  const isInFront = jest.spyOn(screenFocus, 'useIsScreenFocused').mockReturnValue(false);
  const { rerender } = await render(field());
  expect(clear).not.toHaveBeenCalled();
  isInFront.mockReturnValue(true);
  await rerender(field());
  expect(clear).toHaveBeenCalledTimes(1);
  for (const event of ['focus', 'selectionChange', 'focus']) {
    clear.mockClear();
    await fireEvent(screen.getByLabelText('mPIN'), event);
    expect(clear).toHaveBeenCalledTimes(1);
  }
});
