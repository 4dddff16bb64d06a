import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { COMMISSIONS } from './commissions';

const ids = testIds.commission_term_condition_modal;

/** What the bank earns, by kind of fund. */
export function DisclosureTable({ monthText }: { monthText?: string }) {
  const { t } = useTranslation();
  return (
    <Box style={styles.table}>
      <Box style={[styles.row, styles.head]}>
        <Text
          variant="text12SB"
          color="primaryText"
          style={styles.wide}
          {...testID(ids.disclosure_of_commission_header_1)}
        >
          {t('commission_term_condtion_modal.disclosure_of_commission_header_1')}
        </Text>
        <Text
          variant="text12SB"
          color="primaryText"
          style={styles.narrow}
          {...testID(ids.disclosure_of_commission_header_2)}
        >
          {monthText || t('commission_term_condtion_modal.disclosure_of_commission_header_2')}
        </Text>
      </Box>
      <Box style={[styles.row, styles.head]}>
        <Text
          variant="text12SB"
          color="primaryText"
          style={styles.half}
          {...testID(ids.disclosure_of_commission_header_3)}
        >
          {t('commission_term_condtion_modal.disclosure_of_commission_header_3')}
        </Text>
        <Text
          variant="text12SB"
          color="primaryText"
          style={styles.half}
          {...testID(ids.disclosure_of_commission_header_4)}
        >
          {t('commission_term_condtion_modal.disclosure_of_commission_header_4')}
        </Text>
      </Box>
      {COMMISSIONS.map(({ name, rows }, index) => (
        <Box key={name}>
          <Box style={[styles.row, styles.group]}>
            <Text
              variant="text12SB"
              color="primaryText"
              {...testID(`${ids.disclosure_of_commission_data_table_category}_${index}`)}
            >
              {t(name)}
            </Text>
          </Box>
          {rows.map(([kind, trail], row) => (
            <Box key={kind} style={styles.row}>
              <Text
                variant="text12"
                color="text_600"
                style={styles.half}
                {...testID(`${ids.disclosure_of_commission_data_table_col_1_row}_${index}_${row}`)}
              >
                {t(kind)}
              </Text>
              <Text
                variant="text12"
                color="text_600"
                style={styles.half}
                {...testID(`${ids.disclosure_of_commission_data_table_col_2_row}_${index}_${row}`)}
              >
                {trail}
              </Text>
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderBottomWidth: 0, borderColor: colors.separatorColor },
  row: {
    flexDirection: 'row',
    gap: spacing.spacing8,
    padding: spacing.spacing8,
    borderBottomWidth: 1,
    borderColor: colors.separatorColor,
  },
  head: { backgroundColor: colors.balanceBlueBox },
  group: { backgroundColor: colors.greyBackground },
  wide: { flex: 4 },
  narrow: { flex: 1 },
  half: { flex: 1 },
});
