import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { EN } from '#/core/i18n/language';
import { useWindowSize } from '#/platform/window';

/** In a window that is wider than this, the cards are taller. */
const WIDE = 430;
/** The width of the drawings, and the window width that they are designed for. */
const CANVAS = 374;
const DESIGN_WIDTH = 420;
const CORNER = 12;
/** On a strip, the text starts beside the drawing. */
const BESIDE_DRAWING = 78;
/** Longer headings get a smaller font. Some languages need twice as many characters as English. */
const LONG_HEADING = { column: 24, strip: 16 };

interface HomeCardProps extends ViewProps {
  Drawing: ComponentType<SvgProps>;
  drawingHeight: number;
  /** The card's height in the designs: normally, and in a wide window. */
  heights: [number, number];
  heading: TextKey;
  /** The name in the heading. */
  name?: string;
  text?: TextKey;
  button?: TextKey;
  /** In English, some cards have their own heading and text. */
  inEnglish?: { heading: string; text?: string };
  color?: ColorName;
  /** The share of the card's width for the text. */
  textWidth?: `${number}%`;
  /** A single row, with the heading and a button at its end. */
  isStrip?: boolean;
}

/**
 * A picture with a text, which is one large button. The text isn't part of the drawing. So it can wrap, uses the right
 * font for every script, and can be read by screen readers.
 */
export function HomeCard({
  Drawing,
  drawingHeight,
  heights: [height, heightInWideWindow],
  heading,
  name,
  text,
  button,
  inEnglish,
  color = 'primaryText',
  textWidth = '64%',
  isStrip,
  style,
  ...props
}: HomeCardProps) {
  const { t, i18n } = useTranslation();
  const texts = { heading: t(heading), text: text && t(text), ...(i18n.language === EN ? inEnglish : {}) };
  const title = [texts.heading, name].filter(Boolean).join(' ');
  const longHeading = LONG_HEADING[isStrip ? 'strip' : 'column'];
  const { width: window } = useWindowSize();
  const frameHeight = scale(Math.round(window) > WIDE ? heightInWideWindow : height);
  const zoom = window / DESIGN_WIDTH;
  return (
    <View style={[{ width: window, minHeight: frameHeight }, styles.frame, style]} {...props}>
      <View
        style={[
          styles.card,
          { width: CANVAS * zoom, minHeight: drawingHeight * zoom, borderRadius: CORNER * zoom },
        ]}
      >
        <Drawing
          width="100%"
          height="100%"
          preserveAspectRatio="xMaxYMid slice"
          style={StyleSheet.absoluteFill}
        />
        <Box
          style={
            isStrip
              ? [styles.strip, { paddingLeft: BESIDE_DRAWING * zoom }]
              : [styles.column, { width: textWidth }]
          }
        >
          <Box style={isStrip && styles.growing}>
            <Text variant={title.length > longHeading ? 'text14SB' : 'text16SB'} color={color}>
              {title}
            </Text>
            {texts.text && (
              <Text variant="text12" color={color} style={styles.text}>
                {texts.text}
              </Text>
            )}
          </Box>
          {button && (
            <Box style={[styles.button, !isStrip && styles.below]}>
              <Text variant="text12SB" color="whiteText" textAlign="center">
                {t(button)}
              </Text>
            </Box>
          )}
        </Box>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  // If the text needs more room than the drawing has, the drawing grows.
  card: { overflow: 'hidden' },
  column: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingVertical: scale(10),
    paddingLeft: scale(20),
  },
  strip: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingRight: scale(20),
  },
  growing: { flex: 1 },
  text: { marginTop: scale(4), opacity: 0.8 },
  below: { marginTop: scale(10), minWidth: scale(118) },
  button: {
    paddingVertical: scale(9),
    paddingHorizontal: scale(14),
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.primaryBtn,
  },
});
