import { render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { Text } from './Text';

test.each([
  [1, 2],
  [1.3, 3],
  // Letters grow to twice their size at most.
  [3.5, 4],
])('at a font scale of %d, a text that has room for two lines may take %d', async (fontScale, lines) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  await render(<Text numberOfLines={2}>Coromandel Gramin Bank</Text>);
  expect(screen.getByText('Coromandel Gramin Bank')).toHaveProp('numberOfLines', lines);
});
