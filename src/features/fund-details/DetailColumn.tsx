/*
 * Draws a translated label above a figure and, if there is an explanation, makes the two one
 * button that opens a sheet. A press sets isExplained, which goes to WhenOpened along with a
 * function that builds the sheet, and closing the sheet clears it again. Without an explanation
 * the touchable is disabled, has neither icon nor button role, and no sheet is rendered.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type DimensionValue, StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/FontIcon';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n';

interface DetailColumnProps {
  subText: TextKey;
  /** A text in the usual look, or an element as it is. */
  text: ReactNode;
  /**
   * A percentage is taken of the parent's width, so the default puts two columns on a line of a
   * wrapping row.
   */
  width?: DimensionValue;
  /** What the label means, in a sheet: its heading and its text. */
  explanation?: [TextKey, TextKey];
  subTextTestKey?: string;
  /**
   * Applied only when `text` is a string. An element has to carry its own identifier.
   */
  textTestKey?: string;
}

/** A figure of a fund under its label. One that few people know explains itself when it is pressed. */
export function DetailColumn({
  subText,
  text,
  width = '50%',
  explanation,
  subTextTestKey = '',
  textTestKey,
}: DetailColumnProps) {
  const { t } = useTranslation();
  // Held by each column for itself, so opening one explanation leaves the others closed.
  const [isExplained, setIsExplained] = useState(false);
  // Strings are wrapped in Text because React Native refuses bare text in other views. A number
  // isn't a string and would go in unwrapped, so figures have to be formatted before they are
  // passed.
  return (
    <Box style={[styles.column, { width }]}>
      <TouchableOpacity
        accessibilityRole={explanation && 'button'}
        disabled={!explanation}
        onPress={() => setIsExplained(true)}
      >
        <Box style={styles.label}>
          <Text variant="text12" color="greyText" flexShrink={1} {...testID(subTextTestKey)}>
            {t(subText)}
          </Text>
          {explanation && <FontIcon name="info-circle" type="light" size={14} color={colors.greyText} />}
        </Box>
        {typeof text === 'string' ? (
          <Text variant="text14M" color="primaryText" {...testID(textTestKey)}>
            {text}
          </Text>
        ) : (
          text
        )}
      </TouchableOpacity>
      {explanation && (
        <WhenOpened isOpen={isExplained}>
          {() => (
            <ExpenseRatiomodal
              isVisible={isExplained}
              onClose={() => setIsExplained(false)}
              title={t(explanation[0])}
              des={t(explanation[1])}
              isVisibileModalOverlyTitle
            />
          )}
        </WhenOpened>
      )}
    </Box>
  );
}

/**
 * The space on the right is padding, which counts as part of the width: columns of 40%, 30% and
 * 30% still fit on one line. A margin would add to the 100% and make the last one wrap.
 */
const styles = StyleSheet.create({
  column: { paddingVertical: spacing.spacing8, paddingRight: spacing.spacing8 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing4,
    marginBottom: spacing.spacing2,
  },
});
