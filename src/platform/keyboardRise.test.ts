import { renderHook } from '@testing-library/react-native';
import type { FocusEvent, LayoutChangeEvent } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { useKeyboardRise } from './keyboardRise';

test('a tall sheet rises with the keyboard at once, and stops only for a field that would leave the screen', async () => {
  const keyboard = { height: { value: -300 }, progress: { value: 1 } };
  jest.mocked(useReanimatedKeyboardAnimation).mockReturnValue(keyboard as never);
  const { result, rerender } = await renderHook(useKeyboardRise, { initialProps: undefined });
  const { onLayout, onFocus } = result.current;
  // The window is 1334 high.
  onLayout({ nativeEvent: { layout: { height: 1200 } } } as LayoutChangeEvent);
  await rerender(undefined);
  expect(result.current.rise.value).toBe(-300);

  const field = {
    measureLayout: (_sheet: object, tell: (left: number, top: number) => void) => tell(0, 100),
  };
  onFocus({ target: field, currentTarget: {} } as unknown as FocusEvent);
  await rerender(undefined);
  expect(result.current.rise.value).toBe(-194);
});
