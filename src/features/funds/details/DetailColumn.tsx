import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type DimensionValue, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { ExplainedTerm, type Explanation } from './ExplainedTerm';

interface DetailColumnProps {
  subText: TextKey;
  /** A text, which gets the default style, or an element, which is shown as it is. */
  text: ReactNode;
  width?: DimensionValue;
  /** Explains the label. */
  explanation?: Explanation;
  subTextTestKey?: string;
  textTestKey?: string;
  infoIconTestKey?: string;
}

/** A figure of a fund under its label. */
export function DetailColumn({
  subText,
  text,
  width = '50%',
  explanation,
  subTextTestKey,
  textTestKey,
  infoIconTestKey,
}: DetailColumnProps) {
  const { t } = useTranslation();
  const value =
    typeof text === 'string' ? (
      <Text variant="text14M" color="primaryText" {...testID(textTestKey)}>
        {text}
      </Text>
    ) : (
      text
    );
  return (
    <Box style={[styles.column, { width }]}>
      <ExplainedTerm
        explanation={explanation}
        value={value}
        testIdKey={subTextTestKey}
        iconTestKey={infoIconTestKey}
      >
        <Text variant="text12" color="greyText" flexShrink={1} {...testID(subTextTestKey)}>
          {t(subText)}
        </Text>
      </ExplainedTerm>
    </Box>
  );
}

const styles = StyleSheet.create({
  column: { paddingVertical: spacing.spacing8, paddingRight: spacing.spacing8 },
});
