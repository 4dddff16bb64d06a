/*
 * Draws a coloured card with an optional pill, a gradient title, a description, a button and an
 * optional icon. `expanded` switches between two layouts: in the wide one the icon takes its own
 * space in the row, in the narrow one it lies in the corner and the text is limited to 150. The
 * card and its button share one `onPress`, so a tap beside the button does the same.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, colorOf, useSdkTheme } from '#/components/packages/theme';
import { useWindowSize } from '#/platform/window';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { Button } from '../buttons/Button';
import { getIcons, type IconName } from '../icons';
import { GradientText } from '../text/GradientText';
import { Label } from '../text/Label';

interface NewAssetBannerProps {
  title?: string;
  titleGradient?: readonly string[];
  /** Shown in a pill above the title. */
  label?: string;
  labelColor?: ColorName;
  description?: string;
  descriptionColor?: ColorName;
  onPress?: () => void;
  backgroundColor?: ColorName;
  buttonText?: string;
  /** As wide as the screen; otherwise one card among others. */
  expanded?: boolean;
  /**
   * Without a name no icon is drawn, and the text has the card to itself.
   */
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
  /**
   * Gets the title appended, or the label if the title is empty, so several banners on a screen
   * have different IDs.
   */
  testId?: string;
}

/** Invites customers to link a first account of a class. */
export function NewAssetBanner({
  title = '',
  titleGradient = ['#FEF0B0', '#F99F35'],
  label = '',
  labelColor = 'TERTIARY.YELLOW.500',
  description = '',
  descriptionColor = 'SHADES.WHITE_00',
  onPress,
  backgroundColor,
  buttonText = '',
  expanded = false,
  icon,
  style,
  testId = TestID.newAssetBanner,
}: NewAssetBannerProps) {
  const { theme } = useSdkTheme();
  const Picture = icon && getIcons()[icon];
  // The scale is measured against a width of 414 and capped at 1, so wider screens don't enlarge
  // the icon. At a width of 360 an expanded banner with a label gets 148 × 360 / 414, rounded to
  // 129, and one without a label gets 113. Compact banners stay at 130.
  const { width } = useWindowSize();
  // On a narrow phone the icon shrinks, to leave room for the text.
  const size = expanded ? Math.round((label ? 148 : 130) * Math.min(1, width / 414)) : 130;
  return (
    <Pressable
      // Screen readers use the button inside it instead.
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.card, { backgroundColor: backgroundColor && colorOf(theme, backgroundColor) }, style]}
      {...getTestIdProps(`${testId}_${title || label}`)}
    >
      <Box flex={1} gap={8} maxWidth={expanded ? undefined : 150}>
        {label !== '' && (
          <Label text={label} color={labelColor} testId={testId} style={!expanded && styles.straddling} />
        )}
        <GradientText
          text={title}
          gradientColors={titleGradient}
          style={[theme.fonts.semibold, theme.style.heading.h5]}
        />
        <Text size="xsmall" color={descriptionColor} numberOfLines={2}>
          {description}
        </Text>
        <Button label={buttonText} onPress={onPress} testID="bannerButton" style={styles.button} />
      </Box>
      {Picture && <Picture width={size} height={size} style={expanded ? styles.atEnd : styles.inCorner} />}
    </Pressable>
  );
}

/**
 * `straddling` starts inside the padding of 20, so a top of -30 puts the pill 10 above the card's
 * upper edge. As it is absolute, it takes no room in the text column. The same goes for
 * `inCorner`, which would lie over the text if that had no maximum width.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: 20 },
  straddling: { position: 'absolute', top: -30 },
  button: { width: 120, minHeight: 32, alignSelf: 'flex-start', borderRadius: 8 },
  atEnd: { alignSelf: 'flex-end' },
  inCorner: { position: 'absolute', right: 0, bottom: 0 },
});
