/** A paragraph, or a table whose first row is the header. */
export type Part = string | string[][];

const [WIDTH, HEIGHT] = [595, 842];
const MARGIN = 56;
const TEXT_WIDTH = WIDTH - 2 * MARGIN;
const BOTTOM_MARGIN = 100;

const BLUE = '0.11 0.25 0.79';
const INK = '0.14 0.22 0.38';
const PALE = '0.91 0.93 1';

const FONTS = { regular: 'F1', bold: 'F2' };

/** The codes of characters outside of ASCII in the built-in fonts. */
const SPECIAL_CHARACTERS: Record<string, string> = {
  '‘': '\\221',
  '’': '\\222',
  '•': '\\225',
  '–': '\\226',
  '₹': 'Rs ',
};

const escaped = (text: string) =>
  text
    .replace(/[\\()]/g, '\\$&')
    .replace(
      /[^\x20-\x7e]/g,
      letter => SPECIAL_CHARACTERS[letter] ?? letter.normalize('NFKD').replace(/[^\x20-\x7e]/g, ''),
    );

/** Wraps a text. It assumes that letters are half as wide as the font size. */
const lines = (text: string, size: number, width = TEXT_WIDTH) =>
  text.match(new RegExp(`.{1,${Math.floor(width / (size * 0.49))}}(\\s|$)`, 'g')) ?? [];

const write = (text: string, x: number, y: number, size: number, font = FONTS.regular, colour = INK) =>
  `BT ${colour} rg /${font} ${size} Tf ${x} ${y} Td (${escaped(text.trim())}) Tj ET`;
const fill = (colour: string, x: number, y: number, width: number, height: number) =>
  `${colour} rg ${x} ${y} ${width} ${height} re f`;

/** The header and the footer of every page. */
const letterhead = (page: number) => [
  fill(BLUE, 0, HEIGHT - 64, WIDTH, 64),
  write('Veltra Bank', MARGIN, HEIGHT - 40, 18, FONTS.bold, '1 1 1'),
  write('Wealth Management', WIDTH - MARGIN - 110, HEIGHT - 38, 11, FONTS.regular, '1 1 1'),
  fill(PALE, MARGIN, 72, TEXT_WIDTH, 1),
  write('Veltra Bank Ltd, 14 Marine Lines, Mumbai 400020 • www.veltrabank.example', MARGIN, 56, 8),
  write(String(page), WIDTH - MARGIN - 6, 56, 8),
];

/** A document with the bank's letterhead, on as many pages as it needs. */
export function pdf(title: string, parts: Part[]): string {
  const pages: string[][] = [];
  let y = 0;
  const startPage = () => {
    pages.push(letterhead(pages.length + 1));
    y = HEIGHT - 112;
  };
  const addLine = (height: number, draw: (y: number) => string[]) => {
    if (y - height < BOTTOM_MARGIN) startPage();
    pages.at(-1)!.push(...draw(y));
    y -= height;
  };
  startPage();
  for (const text of lines(title, 22)) addLine(28, at => [write(text, MARGIN, at, 22, FONTS.bold)]);
  for (const part of parts) {
    y -= 14;
    if (typeof part === 'string') {
      for (const text of lines(part, 11.5)) addLine(18, at => [write(text, MARGIN, at, 11.5)]);
      continue;
    }
    const column = TEXT_WIDTH / part[0].length;
    for (const [rowIndex, row] of part.entries()) {
      const font = rowIndex ? FONTS.regular : FONTS.bold;
      addLine(24, at => [
        fill(PALE, MARGIN, at - 8, TEXT_WIDTH, rowIndex ? 1 : 24),
        ...row.map((text, index) => write(text, MARGIN + 8 + index * column, at, 10.5, font)),
      ]);
    }
  }

  const contents = pages.map(page => page.join('\n'));
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${pages.map((_, index) => `${5 + 2 * index} 0 R`).join(' ')}]/Count ${pages.length}>>`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>',
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica-Bold/Encoding/WinAnsiEncoding>>',
    ...contents.flatMap((content, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${WIDTH} ${HEIGHT}]/Resources<</Font<</F1 3 0 R/F2 4 0 R>>>>/Contents ${6 + 2 * index} 0 R>>`,
      `<</Length ${content.length}>>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`;
  return `${file}trailer\n<</Root 1 0 R/Size ${size}>>\nstartxref\n${table}\n%%EOF\n`;
}
