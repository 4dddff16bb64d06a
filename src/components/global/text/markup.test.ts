import { parseTextToBoldAndLink } from './markup';

test('splits a text with markup into plain, bold and link pieces', () => {
  const pressed: unknown[] = [];
  const pieces = parseTextToBoldAndLink(
    'I accept <a href="https://terms.example/">the terms</a> and <a>the fees</a>, <b>today</b><b></b>. <i>Well</i>',
    { onLinkPress: (...link) => pressed.push(link), linkTestIdKeys: ['terms'] },
  );
  expect(pieces.map(({ text, bold }) => (bold ? `*${text}*` : text))).toEqual([
    'I accept ',
    '*the terms*',
    ' and ',
    '*the fees*',
    ', ',
    '*today*',
    '. <i>Well</i>',
  ]);
  for (const { link } of pieces) if (link) link();
  expect(pressed).toEqual([
    ['https://terms.example/', 0],
    ['the fees', 1],
  ]);
  expect(pieces.map(({ testId }) => testId).filter(Boolean)).toMatchObject([
    { testID: 'terms' },
    { testID: 'the fees' },
  ]);
});

test.each([
  ['Read our <a href={https://bank.example/privacy}>policy</a>', 'https://bank.example/privacy'],
  ["Mail <a href={'mailto:help@bank.example'}>us</a>", 'mailto:help@bank.example'],
])('%s', (text, target) => {
  const onLinkPress = jest.fn();
  const [, piece] = parseTextToBoldAndLink(text, { onLinkPress });
  if (piece.link) piece.link();
  expect(onLinkPress).toHaveBeenCalledWith(target, 0);
});
