import { borderColor, labelColor, labelVariant, type TextFieldState, textColor } from './textFieldStyle';

const state = { filled: false, focused: false, hasError: false, editable: true };

test.each<[string, Partial<TextFieldState>, string[]]>([
  ['empty', {}, ['text16M', 'greyText', 'stepperBorder', 'primaryText']],
  ['focused', { focused: true }, ['text12', 'primaryColor', 'primaryColor', 'primaryText']],
  ['filled', { filled: true }, ['text12', 'grayBlack', 'grayBlack', 'primaryText']],
  ['invalid and empty', { hasError: true }, ['text16M', 'greyText', 'balanceRedColor', 'primaryText']],
  [
    'invalid and filled',
    { hasError: true, filled: true },
    ['text12', 'balanceRedColor', 'balanceRedColor', 'primaryText'],
  ],
  [
    'an invalid SIP amount',
    { hasError: true, filled: true, isMonthlySipTextInputError: true },
    ['text12', 'grayBlack', 'balanceRedColor', 'primaryText'],
  ],
  ['read-only', { editable: false, filled: true }, ['text12', 'greyText', 'stepperBorder', 'primaryText']],
  [
    'greyed out',
    { editable: false, showEditable: true, filled: true },
    ['text12', 'greyText', 'stepperBorder', 'greyText'],
  ],
  ['labelled on its border', { restrictType: true }, ['text12', 'greyText', 'stepperBorder', 'primaryText']],
  ['on a goal screen', { goal: true }, ['text12Bold', 'greyText', 'stepperBorder', 'primaryText']],
])('a field that is %s', (_, change, look) => {
  const field = { ...state, ...change };
  expect([labelVariant(field), labelColor(field), borderColor(field), textColor(field)]).toEqual(look);
});
