/*
 * Builds a row from slots: an icon, a title line with a tag, a subtitle and something at the end.
 * The content is put together once and then placed either in a touchable with an arrow or in a
 * plain box, depending on `onPress`. Both forms therefore share the same layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '../Box';
import { ArrowRight } from '../buttons/ArrowRight';
import { Separator } from '../layout/separators';
import { Text } from '../Text';
import testID from '../testID';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { spacing } from '../theme/spacing';

interface ListRowProps {
  title: string;
  subTitle?: string;
  icon?: ReactNode;
  /** Shown after the title. */
  tag?: ReactNode;
  /** At the row's end, before the arrow: a count, an amount, a switch. */
  end?: ReactNode;
  /** Makes the row a button, with an arrow at its end. */
  onPress?: () => void;
  /**
   * Only matters together with `onPress`: it blocks the press and dims the row. A row without
   * `onPress` looks the same either way.
   */
  disabled?: boolean;
  /**
   * The line is drawn below the row and is on by default, so the last row of a list has to turn it
   * off to end without one.
   */
  showSeparator?: boolean;
  rowTestId?: string;
  titleTestId?: string;
  subTitleTestId?: string;
}

/** A row of a menu or a list. */
export function ListRow({
  title,
  subTitle,
  icon,
  tag,
  end,
  onPress,
  disabled = false,
  showSeparator = true,
  rowTestId,
  titleTestId,
  subTitleTestId,
}: ListRowProps) {
  // The middle box takes all the space that is left, which pushes `end` and the arrow to the right
  // edge.
  const content = (
    <>
      {icon}
      <Box flex={1}>
        <Box style={styles.titleLine}>
          <Text variant="text14SB" color="primaryText" flexShrink={1} {...testID(titleTestId)}>
            {title}
          </Text>
          {tag}
        </Box>
        {Boolean(subTitle) && (
          <Text variant="text12" color="greyText" marginTop="spacing2" {...testID(subTitleTestId)}>
            {subTitle}
          </Text>
        )}
      </Box>
      {end}
    </>
  );
  // The separator is a sibling of the row, so it is neither pressable nor dimmed with it.
  return (
    <>
      {onPress ? (
        <TouchableOpacity
          accessibilityRole="button"
          disabled={disabled}
          onPress={onPress}
          style={[styles.row, disabled && styles.disabled]}
          {...testID(rowTestId)}
        >
          {content}
          <ArrowRight strokeColor={colors.primaryColor} />
        </TouchableOpacity>
      ) : (
        <Box style={styles.row} {...testID(rowTestId)}>
          {content}
        </Box>
      )}
      {showSeparator && <Separator marginVertical="spacing0" />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(16), paddingVertical: scale(16) },
  disabled: { opacity: 0.4 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing8 },
});
