import { fireEvent, render, screen } from '@testing-library/react-native';
import { PinValidationCode } from './PinValidationCode';

jest.mock('#/platform/build', () => ({ ...jest.requireActual('#/platform/build'), isAndroid: true }));
const mockTexts = ['1357'];
jest.mock('expo-clipboard', () => ({
  hasStringAsync: async () => true,
  getStringAsync: async () => mockTexts.at(-1),
  setStringAsync: async (text: string) => void mockTexts.push(text),
}));

test('an MPIN field clears the clipboard once, however much is typed', async () => {
  const field = (value: string) => <PinValidationCode contextMenuHidden value={value} setValue={() => {}} />;
  const { rerender } = await render(field(''));
  for (const value of ['1', '13', '']) {
    await fireEvent(screen.getByLabelText('mPIN'), 'focus');
    await rerender(field(value));
  }
  expect(mockTexts).toEqual(['1357', '']);
  const { unmount } = await render(field(''));
  await unmount();
  expect(mockTexts).toHaveLength(2);
});
