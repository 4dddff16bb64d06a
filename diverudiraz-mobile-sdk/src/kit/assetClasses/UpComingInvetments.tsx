/*
 * Draws a bordered card with a title, a short description and a yellow button-shaped "coming soon"
 * mark. AssetsListContainer can show it in place of the cards when its list is empty.
 */
import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { LightColors } from '#/components/packages/palettes';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Button } from '../buttons/Button';

/** A kind of investment that isn't offered yet. */
export function UpComingInvetments({ title = '', desc = '' }: { title?: string; desc?: string }) {
  // Used as the button's label. The button gets no `onPress`, as it only states the status.
  const { comingSoon } = useTranslations();
  return (
    <Box
      minWidth={200}
      minHeight={190}
      padding={16}
      gap={8}
      borderWidth={1}
      borderColor="NEUTRAL.200"
      borderRadius={16}
      backgroundColor="SHADES.DEFAULT"
      {...getTestIdProps(TestID.comingSoonCard)}
    >
      <Text font="semibold" numberOfLines={2}>
        {title}
      </Text>
      <Box flexGrow={1} maxWidth={137}>
        <Text size="xsmall" color="NEUTRAL.500">
          {desc}
        </Text>
      </Box>
      <Button label={comingSoon} style={styles.button} buttonTextStyle={styles.label} />
    </Box>
  );
}

/**
 * StyleSheet.create runs when the module loads, outside any component, so useSdkTheme can't be
 * called here. The colours come from the light palette and don't follow the theme, unlike the
 * colour names given to Box.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    width: 115,
    minHeight: 28,
    paddingHorizontal: 4,
    backgroundColor: LightColors.TERTIARY.YELLOW[500],
  },
  label: { color: LightColors.NEUTRAL[900], fontSize: 12, lineHeight: 20 },
});
