import { borderColor, labelColor, labelVariant, type TextFieldState, textColor } from './textFieldStyle';

const state = { filled: false, focused: false, hasError: false, editable: true };

test.each<[string, Partial<TextFieldState>, string[]]>([
  ['empty', {}, ['text16M', 'greyText', 'stepperBorder', 'primaryText']],
  ['focused', { focused: true }, ['text12', 'primaryColor', 'primaryColor', 'primaryText']],
  ['filled', { filled: true }, ['text12', 'grayBlack', 'grayBlack', 'primaryText']],
  ['wrong, empty', { hasError: true }, ['text16M', 'greyText', 'balanceRedColor', 'primaryText']],
  [
    'wrong, filled',
    { hasError: true, filled: true },
    ['text12', 'balanceRedColor', 'balanceRedColor', 'primaryText'],
  ],
  [
    'a wrong SIP amount',
    { hasError: true, filled: true, isMonthlySipTextInputError: true },
    ['text12', 'grayBlack', 'balanceRedColor', 'primaryText'],
  ],
  ['read-only', { editable: false, filled: true }, ['text12', 'greyText', 'stepperBorder', 'primaryText']],
  [
    'greyed',
    { editable: false, showEditable: true, filled: true },
    ['text12', 'greyText', 'stepperBorder', 'greyText'],
  ],
  ['with its label up', { restrictType: true }, ['text12', 'greyText', 'stepperBorder', 'primaryText']],
  ['on a goal screen', { goal: true }, ['text12Bold', 'greyText', 'stepperBorder', 'primaryText']],
])('a field that is %s', (_, change, look) => {
  const field = { ...state, ...change };
  expect([labelVariant(field), labelColor(field), borderColor(field), textColor(field)]).toEqual(look);
});
