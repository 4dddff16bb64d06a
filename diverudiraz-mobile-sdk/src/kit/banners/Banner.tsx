/*
 * Draws a pressable card with a gradient title, a forward arrow, a description and an animation.
 * Colours arrive as names and are resolved against the current theme, with defaults where the
 * caller gives none. While loading, the same Pressable stays mounted as a grey block without
 * content and is marked as busy.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, colorOf, useSdkTheme } from '#/components/packages/theme';
import { ForwardArrow } from '../buttons/ForwardArrow';
import { GradientText } from '../text/GradientText';

interface BannerProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleGradientColors?: readonly string[];
  description?: string;
  /**
   * AssetsListContainer uses this to replace the default violet of the description.
   */
  descriptionStyle?: StyleProp<TextStyle>;
  arrowColor?: ColorName;
  color?: ColorName;
  onPress?: () => void;
  loading?: boolean;
  /**
   * Comes after the background colour and can override it. The loading styles come later still, so
   * during loading their height of 80 and grey background win.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Wrapped in a function so that the animation's JSON is loaded when a banner first shows its
 * content, not when this module is imported. Later calls get the same object from the module
 * cache.
 */
const picture = () => require('#/assets/animations/spendAnalysis.json');

/** A card that leads to an analyser. */
export function Banner({
  title,
  titleStyle,
  titleGradientColors,
  description,
  descriptionStyle,
  arrowColor = 'SHADES.WHITE_00',
  color = 'PRIMARY.200',
  onPress,
  loading = false,
  style,
}: BannerProps) {
  const { theme } = useSdkTheme();
  const { fonts, colors, style: textStyles } = theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={loading}
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: colorOf(theme, color) },
        style,
        loading && { height: 80, backgroundColor: colors.NEUTRAL[100] },
      ]}
    >
      {!loading && (
        <>
          <Box flex={1} paddingVertical={16} marginRight={4}>
            <Box flexDirection="row" alignItems="center">
              <GradientText
                text={title}
                gradientColors={titleGradientColors}
                style={[fonts.bold, textStyles.heading.h6, titleStyle]}
              />
              <ForwardArrow color={colorOf(theme, arrowColor)} />
            </Box>
            <Text color="TERTIARY.VIOLET.900" style={descriptionStyle}>
              {description}
            </Text>
          </Box>
          <LottieAnimation document={picture()} size={80} />
        </>
      )}
    </Pressable>
  );
}

/**
 * `flex: 1` makes the card fill the row that AssetsListContainer puts around it.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderRadius: 12,
  },
});
