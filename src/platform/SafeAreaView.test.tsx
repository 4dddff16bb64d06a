import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SafeAreaView } from './SafeAreaView';

test('a page has room for the phone’s clock in its first frame', async () => {
  const frame = { x: 0, y: 0, width: 360, height: 740 };
  await render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 24, bottom: 48, left: 0, right: 0 } }}>
      <SafeAreaView edges={['top']} testID="page" />
    </SafeAreaProvider>,
  );
  expect(screen.getByTestId('page')).toHaveStyle({ paddingTop: 24, paddingBottom: 0 });
});
