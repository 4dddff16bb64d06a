/*
 * Lays out a name on the left and a logo on the right, with optional children stacked under the
 * name. The text side may shrink, so a long name wraps and the logo keeps its size. A missing,
 * empty or zero `serviceProviderId` leaves the logo out; the `Boolean` around it keeps a bare 0
 * from being rendered outside a text, which React Native rejects.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SVGIcon } from '#/icons';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import type { ColorName } from '../theme/colors';
import { scale } from '../theme/scale';
import { type SpacingName, spacing } from '../theme/spacing';
import type { TextVariant } from '../theme/textVariants';

interface InstrumentTitleWithIconProps {
  insName?: string;
  labelVariant?: TextVariant;
  labelColor?: ColorName;
  /**
   * Unscaled, like `iconSize`: both go through `scale` here, so a caller must not scale them
   * first.
   */
  labelLineHeight?: number;
  testIdKey?: string;
  /** The fund house, for its logo. */
  serviceProviderId?: string | number;
  iconSize?: number;
  /**
   * The space between name and logo. It belongs to the text's box, so it stays even without a
   * logo.
   */
  customMarginForTitleWithIcon?: SpacingName;
  boxStyle?: StyleProp<ViewStyle>;
  /** Shown below the name. */
  children?: ReactNode;
}

/** A scheme's name with its fund house's logo. */
export const InstrumentTitleWithIcon = ({
  insName,
  labelVariant = 'text14SB',
  labelColor = 'primaryText',
  labelLineHeight = 20,
  testIdKey,
  serviceProviderId,
  iconSize = 40,
  customMarginForTitleWithIcon = 'spacing48',
  boxStyle,
  children,
}: InstrumentTitleWithIconProps) => (
  <Box style={[styles.row, boxStyle]}>
    <Box flexShrink={1} marginRight={customMarginForTitleWithIcon}>
      <Text
        variant={labelVariant}
        color={labelColor}
        lineHeight={scale(labelLineHeight)}
        {...testID(testIdKey)}
      >
        {insName}
      </Text>
      {children}
    </Box>
    {Boolean(serviceProviderId) && (
      <Box>
        <SVGIcon xml={serviceProviderId} width={scale(iconSize)} height={scale(iconSize)} />
      </Box>
    )}
  </Box>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing.spacing8 },
});
