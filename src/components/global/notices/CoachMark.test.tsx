import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CoachMark, CopilotSteps } from './CoachMark';

test('an iPhone doesn’t run out of memory when a hint darkens the page', async () => {
  Object.assign((View as unknown as { prototype: object }).prototype, {
    measureInWindow: (tell: (...area: number[]) => void) => tell(0, 200, 360, 50),
  });
  await render(
    <CoachMark backdropColor="rgba(0, 0, 0, 0.8)" tooltip={<Text>Choose a folio</Text>}>
      <CopilotSteps isVisible>
        <Text>All folios</Text>
      </CopilotSteps>
    </CoachMark>,
  );
  expect(screen.getByText('Choose a folio')).toBeOnTheScreen();
  // An iPhone draws these borders into bitmaps at least twice as wide and as high.
  const drawnBorders = screen.container
    .queryAll(({ type }) => type === 'View')
    .map(({ props }): ViewStyle => StyleSheet.flatten(props.style) ?? {})
    .filter(({ overflow }) => overflow !== 'hidden')
    .map(({ borderWidth = 0 }) => Number(borderWidth));
  expect(Math.max(...drawnBorders)).toBeLessThan(100);
});
