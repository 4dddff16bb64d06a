import { renderHook } from '@testing-library/react-native';
import { en } from '#/translations/en';
import '../i18n/i18n';
import {
  aadhaarRegex,
  alphaNumericWithFirstCharcterAlphaOrNumeric_3_15,
  alphaOrNumericOrAplhanumericStartWithAlpha_3_15,
  boldOrLinkTagWithHrefRegxInString,
  emailRegex,
  mobileRegex,
  panRegx,
  passportRegex,
} from './patterns';
import { setCustomMessage, useCommonValidations } from './validators';

test.each([
  [panRegx, ['ABCDE1234F'], ['abcde1234f', 'ABCDE1234', 'XABCDE1234F']],
  [aadhaarRegex, ['123412341234', 'XXXX - XXXX - 1234'], ['XXXX - XXXX - ', '1234']],
  [passportRegex, ['K1234567'], ['K123', 'K 1234567']],
  [emailRegex, ['a.b+c@veltra.co.in'], ['a@b', '@veltra.in', 'a b@veltra.in']],
  [mobileRegex, ['9876543210', '6000000000'], ['1234567890', '98765']],
  [alphaOrNumericOrAplhanumericStartWithAlpha_3_15, ['A123', '123', 'abc'], ['1A23', 'AB', 'A'.repeat(16)]],
  [alphaNumericWithFirstCharcterAlphaOrNumeric_3_15, ['A123', '1A23'], ['12', 'A-12']],
])('%s', (pattern, right, wrong) => {
  expect(right.filter(text => !pattern.test(text))).toEqual([]);
  expect(wrong.filter(text => pattern.test(text))).toEqual([]);
});

test.each([
  [
    '<b>Bold</b> and <a href={https://x.example}>here</a>',
    ['Bold', undefined, undefined],
    [undefined, 'https://x.example', 'here'],
  ],
  [`<a href={'mailto:a@x.example'}>Write</a>`, [undefined, 'mailto:a@x.example', 'Write']],
  ['<a href="https://x.example">here</a>', [undefined, 'https://x.example', 'here']],
  ['<a>plain</a>', [undefined, undefined, 'plain']],
])('finds the markup of %s', (text, ...runs) => {
  const found = [...text.matchAll(boldOrLinkTagWithHrefRegxInString)].map(match => match.slice(2));
  expect(found).toEqual(runs);
});

test('the pattern covers all markup in the English texts', () => {
  const texts = JSON.stringify(en).replaceAll('\\"', '"');
  const rest = texts.replace(boldOrLinkTagWithHrefRegxInString, '');
  expect(rest.match(/<\/?[ab]\b[^>]*>/g)).toBeNull();
});

test('a rule can have its own message', () => {
  const validator = { required: 'Required', pattern: { value: /a/, message: 'No' } };
  const rule = setCustomMessage({ validator, keyName: 'pattern', message: 'Please enter valid city' });
  expect({ ...validator, ...rule }).toEqual({
    required: 'Required',
    pattern: { value: /a/, message: 'Please enter valid city' },
  });
});

test('spaces alone are neither a name nor a value', async () => {
  const { result } = await renderHook(useCommonValidations);
  const { requiredFieldValidation, requiredNameValidation } = result.current;
  for (const { validate, required } of [requiredFieldValidation, requiredNameValidation]) {
    expect(['   ', 'Asha', 0].map(value => validate?.(value))).toEqual([required, true, true]);
  }
});
