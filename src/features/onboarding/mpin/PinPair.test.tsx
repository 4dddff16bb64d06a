import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { Component } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { PinPair, usePinPair } from './PinPair';

const Pins = () => <PinPair pins={usePinPair()} />;

test('the keyboard stays open from the first MPIN field to the second', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  const blur = jest.spyOn(TextInput.prototype, 'blur');
  await render(<Pins />);
  await waitFor(() => expect(focus).toHaveBeenCalled());
  focus.mockClear();
  blur.mockClear();
  await fireEvent.changeText(screen.getByLabelText('mPIN'), '1357');
  await waitFor(() => expect(focus).toHaveBeenCalled());
  const fields = blur.mock.contexts as unknown as Component<TextInputProps>[];
  expect(fields.map(({ props }) => props.accessibilityLabel)).not.toContain('mPIN');
});
