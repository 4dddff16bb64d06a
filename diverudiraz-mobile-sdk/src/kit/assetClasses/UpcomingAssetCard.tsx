/*
 * Draws a card in the colours of its class, with label and title beside an icon and the
 * description in a yellow pill below. The caller supplies the texts and colours, and decides
 * through `onPress` whether the card can be pressed.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { colorOf, useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';
import type { AssetCardStyle } from './AssetCard';

interface UpcomingAssetCardProps {
  label?: string;
  title?: string;
  description?: string;
  /**
   * Only these two fields are needed, so a caller can pass a complete AssetCardStyle or just the
   * pair. `primaryColor` is a colour name that colorOf turns into a value of the current theme.
   */
  config: Pick<AssetCardStyle, 'primaryColor' | 'textColor'>;
  /**
   * Without a handler the card is disabled and loses its button role, so screen readers don't
   * announce an action that isn't there.
   */
  onPress?: () => void;
  testId?: string;
}

/** A class of accounts that will be offered later. */
export function UpcomingAssetCard({
  label = '',
  title = '',
  description = '',
  config,
  onPress,
  testId = TestID.upcomingAssetCard,
}: UpcomingAssetCardProps) {
  const { theme } = useSdkTheme();
  const { ComingSoonIcon } = getIcons();
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.card, { backgroundColor: colorOf(theme, config.primaryColor) }]}
      {...getTestIdProps(testId)}
    >
      <Box flexDirection="row" justifyContent="space-between" gap={12}>
        <Box flexShrink={1} gap={4}>
          <Text color={config.textColor} {...getTestIdProps(`${testId}_${label}`)}>
            {label}
          </Text>
          <Text font="semibold" size="h5" color={config.textColor} {...getTestIdProps(`${testId}_${title}`)}>
            {title}
          </Text>
        </Box>
        <ComingSoonIcon />
      </Box>
      <Box
        alignSelf="flex-start"
        paddingHorizontal={10}
        borderRadius={10}
        backgroundColor="TERTIARY.YELLOW.500"
      >
        <Text size="xsmall">{description}</Text>
      </Box>
    </Pressable>
  );
}

/**
 * The width is fixed, so long texts wrap and make the card taller.
 */
const styles = StyleSheet.create({ card: { width: 280, padding: 20, gap: 12, borderRadius: 20 } });
