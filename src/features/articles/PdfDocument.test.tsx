import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { PdfPagesProps } from '#/platform/PdfPages';
import { show } from '#/testing/phone';
import { PdfDocument } from './PdfDocument';

jest.mock('#/core/http/download', () => ({
  fetchFile: async () => new Uint8Array(Buffer.from('%PDF-1.7')).buffer,
}));
const mockKept = new Map<string, string>();
jest.mock('#/platform/documentCache', () => ({
  getCachedDocument: (address: string) => mockKept.get(address),
  cacheDocument: (address: string) => mockKept.set(address, 'from the web').get(address),
  deleteCachedDocument: (address: string) => mockKept.delete(address),
}));
function mockPages({ uri, onError }: PdfPagesProps) {
  return <Text onPress={onError}>{uri}</Text>;
}
jest.mock('#/platform/PdfPages', () => ({ PdfPages: mockPages }));

test('a damaged document is downloaded again', async () => {
  mockKept.set('https://a.example/b.pdf', 'damaged');
  await show(<PdfDocument address="https://a.example/b.pdf" />);
  await userEvent.press(await screen.findByText('damaged'));
  await userEvent.press(await screen.findByText('Try Again'));
  expect(await screen.findByText('from the web')).toBeOnTheScreen();
});
