import { parseMarkupText } from './parseMarkupText';

test.each([
  ['**word**', [{ text: 'word', bold: true }]],
  ['a __b__ c', [{ text: 'a ' }, { text: 'b', italic: true }, { text: ' c' }]],
  ['[gain](#00875F)!', [{ text: 'gain', color: '#00875F' }, { text: '!' }]],
  ['**a __b__**', [{ text: 'a __b__', bold: true }]],
  ['****', []],
  ['[word]()', []],
  ['**open', [{ text: '**open' }]],
  ['**two\nlines**', [{ text: '**two\nlines**' }]],
  [undefined, []],
])('%j', (text, segments) => {
  expect(parseMarkupText(text)).toEqual(segments);
});
