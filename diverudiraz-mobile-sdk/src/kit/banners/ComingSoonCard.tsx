/*
 * Draws a bordered card with a large label, a description beside an icon, and a yellow
 * button-shaped mark saying that the class is coming soon. Nothing on it takes a handler, so it
 * purely informs. The margins are built in, so it needs no wrapper to keep its distance from the
 * screen's edges.
 */
import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { LightColors } from '#/components/packages/palettes';
import { Text } from '#/components/packages/Text';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Button } from '../buttons/Button';
import { getIcons } from '../icons';

interface ComingSoonCardProps {
  label?: string;
  /**
   * Replaces the translated description. Only null or undefined falls back to the translation, so
   * an empty string leaves the text blank.
   */
  comingSoonDesc?: string;
  testId?: string;
}

/** A class of accounts that isn't offered yet. */
export function ComingSoonCard({
  label = '',
  comingSoonDesc,
  testId = TestID.comingSoonCard,
}: ComingSoonCardProps) {
  const texts = useTranslations();
  const { ComingSoonIcon } = getIcons();
  return (
    <Box
      gap={12}
      padding={16}
      marginHorizontal={16}
      marginTop={10}
      marginBottom={16}
      borderWidth={1}
      borderColor="NEUTRAL.200"
      borderRadius={16}
      backgroundColor="SHADES.DEFAULT"
      testID={testId}
    >
      <Text font="semibold" size="h5" numberOfLines={2} style={{ maxWidth: 200 }}>
        {label}
      </Text>
      <Box flexDirection="row" justifyContent="space-between" gap={12}>
        <Box flex={1}>
          <Text size="xsmall" color="NEUTRAL.500">
            {comingSoonDesc ?? texts.comingSoonDesc}
          </Text>
        </Box>
        <ComingSoonIcon />
      </Box>
      <Button label={texts.comingSoon} style={styles.button} buttonTextStyle={styles.label} />
    </Box>
  );
}

/**
 * Evaluated once at module load, where no theme hook can run, so the button keeps its
 * light-palette colours under every theme.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    width: 115,
    minHeight: 28,
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: LightColors.TERTIARY.YELLOW[500],
  },
  label: { color: LightColors.SHADES.BLACK_100, fontSize: 12, lineHeight: 20 },
});
