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
