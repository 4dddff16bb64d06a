import { addZero, removeCommaFromAmount } from '../unused/strings';
import {
  accountMaskFormat,
  accountMaskFormatx,
  accountMaskString,
  accountNoMaskedString,
  dobMaskFormat,
  emailMaskFormat,
  mask,
  panMaskFormat,
  phoneNoMask,
  pinMaskFormat,
  taxNumberMaskFormat,
} from './masks';
import { appendChangeSign, padSingleDigitWithZero, trimSpaceContiningString } from './strings';

test.each([
  [phoneNoMask('9000000001'), '*****00001'],
  [phoneNoMask('12345'), '12345'],
  [phoneNoMask(undefined), ''],
  [emailMaskFormat('ananya.r@example.com'), 'a******r@example.com'],
  [emailMaskFormat('abc@x.in'), 'a*c@x.in'],
  [emailMaskFormat('ab@x.in'), 'ab@x.in'],
  [emailMaskFormat('a@bc@x.in'), 'a**c@x.in'],
  [taxNumberMaskFormat('12-45/7890'), '12-*****90'],
  [taxNumberMaskFormat('12345'), '12345'],
  [panMaskFormat('ABCPR1234F'), 'ABC*****4F'],
  [panMaskFormat(''), '****'],
  [pinMaskFormat('560001'), '560***'],
  [dobMaskFormat('14/03/1988'), '14/**/19**'],
  [accountMaskFormat('50100012345678'), '**********5678'],
  [accountMaskFormat('5678'), '5678'],
  [accountMaskFormatx(' 50100012345678 '), 'XXXXXXXXXX'],
  [accountMaskString('50100012345678'), 'XXXX XXXX XX'],
  [accountNoMaskedString('50100012345678', true), 'XXXX XXXX XX5678'],
  [accountNoMaskedString('50100012345678', false), '5010 0012 345678'],
  [accountNoMaskedString(undefined, true), '-'],
  [mask({ str: 'PLV1234567', maskingTill: 6 }), 'PLVXXX4567'],
])('masks to %s', (masked, expected) => expect(masked).toBe(expected));

test.each([
  ['₹120.50', '+₹120.50'],
  ['-₹120.50', '-₹120.50'],
  ['₹120.50 (4.20%)', '₹120.50 (+4.20%)'],
  ['-₹120.50 (-4.20%)', '₹120.50 (-4.20%)'],
  ['0.00', '0.00'],
])('a change of %s reads %s', (text, expected) => expect(appendChangeSign(text)).toBe(expected));

test('amounts and numbers as customers type them', () => {
  expect(removeCommaFromAmount('1,23,456.50')).toBe(123456.5);
  expect(removeCommaFromAmount('none')).toBe('none');
  expect([addZero(0), addZero('09'), addZero(10), padSingleDigitWithZero(0)]).toEqual([
    undefined,
    '09',
    '10',
    '00',
  ]);
  expect([' ', '  ', 'a\t\nb'].map(trimSpaceContiningString)).toEqual(['', ' ', 'a b']);
});
