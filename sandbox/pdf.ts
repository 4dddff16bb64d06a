const LINE = 40;

const escaped = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[’‘]/g, "'")
    .replace(/[^\x20-\x7e]/g, '')
    .replace(/[\\()]/g, '\\$&');

/** Breaks a text into lines that fit on the page. */
const lines = (text: string, length: number) => text.match(new RegExp(`.{1,${length}}(\\s|$)`, 'g')) ?? [];

/** A document: a title on each page, and a paragraph under it. */
export function pdf(title: string, pages: string[]): string {
  const pageIds = pages.map((_, index) => 4 + 2 * index);
  const contents = pages.map(text =>
    [
      'BT /F1 22 Tf 60 760 Td 30 TL',
      ...lines(title, LINE).map(line => `(${escaped(line)}) Tj T*`),
      '/F1 13 Tf 20 TL T*',
      ...lines(text, 2 * LINE - 10).map(line => `(${escaped(line)}) Tj T*`),
      'ET',
    ].join('\n'),
  );
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${pageIds.map(id => `${id} 0 R`).join(' ')}]/Count ${pages.length}>>`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
    ...contents.flatMap((content, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F1 3 0 R>>>>/Contents ${pageIds[index] + 1} 0 R>>`,
      `<</Length ${content.length}>>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return `${file}trailer\n<</Root 1 0 R/Size ${size}>>\nstartxref\n${table}\n%%EOF\n`;
}
