import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ProgressBar } from '#/components/global/charts/ProgressBar';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { useToday } from '#/core/dates/useToday';
import { calculateDate, calculateNoOfDaysJourneyCompleated } from './rules';
import type { DepositHoldingItem } from './types';

type DepositTermProps = Pick<DepositHoldingItem, 'depositStartDate' | 'depositMaturityDate'>;

/** How far a deposit has run, and when it ends. */
export function DepositTerm({ depositStartDate, depositMaturityDate }: DepositTermProps) {
  const { t } = useTranslation();
  const today = useToday();
  const end = formatDateWithCustomFormat(depositMaturityDate, dateFormats.DDMMMYYYY_SPACE_COMMA);
  const left = calculateDate(depositMaturityDate, today);
  return (
    <Box gap={scale(8)}>
      <ProgressBar
        progress={calculateNoOfDaysJourneyCompleated(depositStartDate, depositMaturityDate, today)}
        height={scale(8)}
        borderRadius="radius4"
        progressColor="infoTextColor"
        unfilledColor="lightGrayBorder"
      />
      <Box flexDirection="row" justifyContent="space-between" gap={scale(12)}>
        <Text variant="text12M" color="lightPlaceHolder" flexShrink={1}>
          {`${t('common.maturing_on')} ${end || HYPHEN_PLACEHOLDER}`}
        </Text>
        {left && (
          <Text variant="text12M" color="lightPlaceHolder">
            {`${left} ${t('common.left')}`}
          </Text>
        )}
      </Box>
    </Box>
  );
}
