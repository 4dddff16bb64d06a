import { mobileNumberIn } from '#/components/global/text/strings';
import { isMobileNumber } from './phoneNumber';

test.each([
  ['9876543210', true],
  ['987654321', false],
  ['1234567890', false],
  ['8', false],
  ['', false],
])('"%s" is a mobile number: %s', (digits, isValid) => {
  expect(isMobileNumber(digits)).toBe(isValid);
});

test.each([
  ['98765-43 210', '9876543210'],
  ['+91 98765 43210', '9876543210'],
  ['919876543210', '9876543210'],
  ['098765 43210', '9876543210'],
  ['९८७६५४३२१०', '9876543210'],
  ['9198765432', '9198765432'],
  // It has ten digits, like an Indian number.
  ['+65 9123 4567', '+6591234567'],
])('the number in "%s" is %s', (text, number) => {
  expect(mobileNumberIn(text)).toBe(number);
  // Typed one by one, the characters make the same number.
  const typed = [...text].reduce((value, character) => mobileNumberIn(value + character), '');
  expect(typed).toBe(number);
});
