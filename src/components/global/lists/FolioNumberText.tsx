/*
 * Renders a folio number behind its translated label in one row, where the label's style is fixed
 * and the caller may choose the number's text variant and the top margin.
 */
import { useTranslation } from 'react-i18next';
import { Box } from '../Box';
import { TextSpace } from '../layout/separators';
import { Text } from '../Text';
import testID from '../testID';
import type { SpacingName } from '../theme/spacing';
import type { TextVariant } from '../theme/textVariants';

interface FolioNumberTextProps {
  folioNumber: string;
  testIdKey?: string;
  customMarginTop?: SpacingName;
  customValueVariant?: TextVariant;
}

/**
 * Only the number may shrink, so a long one wraps inside the row and the label stays whole.
 */
export function FolioNumberText({
  folioNumber,
  testIdKey,
  customMarginTop = 'spacing8',
  customValueVariant = 'text12M',
}: FolioNumberTextProps) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" marginTop={customMarginTop} {...testID(testIdKey)}>
      <Text variant="text12M" color="darkGrayText">
        {t('sip_calendar.folio_no')}
        <TextSpace />
      </Text>
      <Text variant={customValueVariant} color="darkGrayText" flexShrink={1}>
        {folioNumber}
      </Text>
    </Box>
  );
}
