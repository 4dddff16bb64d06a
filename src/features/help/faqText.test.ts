import { piecesOf, sanitizeInput } from './faqText';

test.each([
  ["What's a SIP, really? Now!", "What's a SIP, really? Now!"],
  ['top-up ₹500 @home', 'topup 500 home'],
  ['एसआईपी café ’', ' caf '],
])('"%s" becomes "%s"', (typed, kept) => {
  expect(sanitizeInput(typed)).toBe(kept);
});

const link = (start: number) => ({ text: 'us', start, address: 'a@b.in' });

test.each([
  [
    "Write to <a href='mailto:a@b.in'>us</a>.",
    [{ text: 'Write to ', start: 0 }, link(9), { text: '.', start: 39 }],
  ],
  ['<a href=\'mailto:a@b.in">us</a>', [link(0)]],
  [
    "<a class='x' href='mailto:a@b.in'>us</a>",
    [{ text: "<a class='x' href='mailto:a@b.in'>us</a>", start: 0 }],
  ],
  ["<a href='https://b.in'>us</a>", [{ text: "<a href='https://b.in'>us</a>", start: 0 }]],
])('%s', (message, pieces) => {
  expect(piecesOf(message)).toEqual(pieces);
});
