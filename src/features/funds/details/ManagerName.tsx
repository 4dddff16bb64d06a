import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FundManagerInfo } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scaleByWidth } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';

const ids = testIds.fundDetailsFlow.fund_detail_scheme_details;

const LIST_IDS = {
  initial: ids.fund_manager_name_first_char,
  name: ids.fund_manager_name,
  since: ids.fund_manager_since,
};
const SHEET_IDS = {
  initial: ids.fund_manager_details_first_char_of_name,
  name: ids.fund_manager_details_name,
  since: ids.fund_manager_details_since,
};

interface ManagerNameProps {
  manager: FundManagerInfo;
  /** The index among several managers. Undefined for a single one. */
  index?: number;
}

/** A fund manager's name and initial, and the date since which they have managed the fund. */
export function ManagerName({ manager, index }: ManagerNameProps) {
  const { t } = useTranslation();
  const { fundManagerName = '', fundManagerSince } = manager;
  const keys = index === undefined ? SHEET_IDS : LIST_IDS;
  const suffix = index === undefined ? '' : `_${index}`;
  const date = formatDateWithCustomFormat(fundManagerSince, dateFormats.DDMMMYYYY_DASH);
  return (
    <Box style={styles.row}>
      <Box style={styles.initial}>
        <Text variant="text16SB" color="primaryColor" {...testID(keys.initial + suffix)}>
          {fundManagerName.charAt(0).toUpperCase()}
        </Text>
      </Box>
      <Box flex={1}>
        <Text variant="text14SB" color="primaryText" {...testID(keys.name + suffix)}>
          {fundManagerName}
        </Text>
        {date !== '' && (
          <Text variant="text12" color="greyText" {...testID(keys.since + suffix)}>
            {t('fund_details.since', { date })}
          </Text>
        )}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing12 },
  initial: {
    width: scaleByWidth(40),
    height: scaleByWidth(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleByWidth(20),
    backgroundColor: colors.balanceBlueBox,
  },
});
