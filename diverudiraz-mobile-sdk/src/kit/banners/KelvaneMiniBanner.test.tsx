/*
 * Renders the small banner with the system's text size at 3.5 and checks how large its letters end
 * up.
 */
import { screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { show } from '#/testing/phone';
import { store } from '../../store/store';
import { KelvaneMiniBanner } from './KelvaneMiniBanner';

// Jest hoists this call above the imports, so the components already see the changed scale. Only
// getFontScale is replaced; the rest of PixelRatio stays real.
jest.mock('react-native/Libraries/Utilities/PixelRatio', () => {
  const module = jest.requireActual('react-native/Libraries/Utilities/PixelRatio');
  module.default.getFontScale = () => 3.5;
  return module;
});

test('at an iPhone’s largest text size, the letters stay as large as on the app’s own cards', async () => {
  await show(
    <Provider store={store}>
      <KelvaneMiniBanner title="Net worth" label="New" description="All accounts" />
    </Provider>,
  );
  // Computes the size on screen as font size times scale, limited by maxFontSizeMultiplier. A text
  // without a limit counts as infinite, so 12 would become 42 and fail the test.
  const sizes = screen.container
    .queryAll(({ type, props }) => type === 'Text' && StyleSheet.flatten(props.style)?.fontSize)
    .map(({ props: { style, maxFontSizeMultiplier = Number.POSITIVE_INFINITY } }) =>
      Math.round(
        StyleSheet.flatten(style).fontSize * Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier),
      ),
    );
  expect(new Set(sizes)).toEqual(new Set([12, 16]));
});
