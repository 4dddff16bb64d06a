import { fireEvent, render } from '@testing-library/react-native';
import { PinValidationCode } from './PinValidationCode';

test.each([
  ['otp', '123 456', '123456'],
  ['otp', 'Your code is 123456.', '123456'],
  ['pin', '13579', '1357'],
])('what is pasted into a field for an %s: "%s"', async (type, pasted, code) => {
  const setValue = jest.fn();
  const { getByLabelText } = await render(
    <PinValidationCode value="" setValue={setValue} type={type} autoFocus={false} />,
  );
  const field = getByLabelText(type === 'otp' ? 'OTP' : 'mPIN');
  // A phone applies `maxLength` before the app gets the text.
  await fireEvent.changeText(field, pasted.slice(0, field.props.maxLength));
  expect(setValue).toHaveBeenCalledWith(code);
});
