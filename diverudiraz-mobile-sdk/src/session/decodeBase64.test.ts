import { decodeBase64 } from './decodeBase64';

test.each([
  ['QUJDUFIxMjM0Rg==', 'ABCPR1234F'],
  ['QUJDUFIxMjM0Rg', 'ABCPR1234F'],
  ['4oK5IMOp', '₹ é'],
  ['4oK5IMOp\n', '₹ é'],
  ['', ''],
])('%j is "%s"', (base64, text) => {
  expect(decodeBase64(base64)).toBe(text);
});

test.each(['QUJD UFIx', '/////w=='])('%s is refused', base64 => {
  expect(() => decodeBase64(base64)).toThrow();
});
