import { crc32 } from 'node:zlib';

type Cell = string | number | undefined;

const CONTENT = 'http://schemas.openxmlformats.org/package/2006';
const OFFICE = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const SHEETS = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';
const KIND = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

const cellOf = (cell: Cell) =>
  typeof cell === 'number'
    ? `<c><v>${cell}</v></c>`
    : `<c t="inlineStr"><is><t>${escaped(cell ?? '')}</t></is></c>`;

/** The files in a workbook with one sheet. */
const parts = (rows: Cell[][]): Record<string, string> => ({
  '[Content_Types].xml': `<Types xmlns="${CONTENT}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/book.xml" ContentType="${KIND}.sheet.main+xml"/><Override PartName="/sheet.xml" ContentType="${KIND}.worksheet+xml"/></Types>`,
  '_rels/.rels': `<Relationships xmlns="${CONTENT}/relationships"><Relationship Id="r1" Type="${OFFICE}/officeDocument" Target="book.xml"/></Relationships>`,
  'book.xml': `<workbook xmlns="${SHEETS}" xmlns:r="${OFFICE}"><sheets><sheet name="Report" sheetId="1" r:id="r1"/></sheets></workbook>`,
  '_rels/book.xml.rels': `<Relationships xmlns="${CONTENT}/relationships"><Relationship Id="r1" Type="${OFFICE}/worksheet" Target="sheet.xml"/></Relationships>`,
  'sheet.xml': `<worksheet xmlns="${SHEETS}"><sheetData>${rows.map(row => `<row>${row.map(cellOf).join('')}</row>`).join('')}</sheetData></worksheet>`,
});

/** Little-endian numbers of 2 or 4 bytes: `[value, size]`. */
function numbers(...fields: [value: number, size: 2 | 4][]) {
  const bytes = Buffer.alloc(fields.reduce((length, [, size]) => length + size, 0));
  let offset = 0;
  for (const [value, size] of fields) offset = bytes.writeUIntLE(value, offset, size);
  return bytes;
}

/** A minimal Excel file: an uncompressed ZIP archive. */
export function workbook(rows: Cell[][]): Uint8Array<ArrayBuffer> {
  const files: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const [name, text] of Object.entries(parts(rows))) {
    const [path, content] = [Buffer.from(name), Buffer.from(text)];
    const fileHeader = numbers(
      [20, 2],
      [0, 2],
      [0, 2],
      [0, 2],
      [0x21, 2],
      [crc32(content), 4],
      [content.length, 4],
      [content.length, 4],
      [path.length, 2],
      [0, 2],
    );
    const file = Buffer.concat([numbers([0x04034b50, 4]), fileHeader, path, content]);
    const rest = numbers([0, 2], [0, 2], [0, 2], [0, 4], [offset, 4]);
    directory.push(Buffer.concat([numbers([0x02014b50, 4], [20, 2]), fileHeader, rest, path]));
    files.push(file);
    offset += file.length;
  }
  const index = Buffer.concat(directory);
  const count = directory.length;
  const end = numbers(
    [0x06054b50, 4],
    [0, 2],
    [0, 2],
    [count, 2],
    [count, 2],
    [index.length, 4],
    [offset, 4],
    [0, 2],
  );
  return new Uint8Array(Buffer.concat([...files, index, end]));
}
