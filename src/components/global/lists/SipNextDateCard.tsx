import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { dateFormats, MF_TXN_SUB_TYPE } from '#/core/constants';
import { modifyDateAndFormat } from '#/core/dates/dates';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { Box } from '../Box';
import { TextSpace } from '../layout/separators';
import { Text } from '../Text';
import { CustomOrdinalDate } from '../text/CustomOrdinalDate';
import { colors } from '../theme/colors';
import { spacing } from '../theme/spacing';

interface SipNextDateCardProps {
  /** The first instalment: "5th Mar 2025". */
  next?: string;
  /** The number of instalments, or a translation key. */
  instalments?: number | string;
  transactionSubType?: number;
}

const { DOMMMYYYY_SPACE } = dateFormats;

/** When a new SIP starts, and how many instalments it has. Below is the note on NAV that every purchase has. */
export function SipNextDateCard({ next, instalments, transactionSubType }: SipNextDateCardProps) {
  const { t } = useTranslation();
  const translateIfKey = useTranslateIfKey();
  const nextSip = next && modifyDateAndFormat(next, 1, 'month', DOMMMYYYY_SPACE, DOMMMYYYY_SPACE);
  return (
    <Box backgroundColor="dreamHomeColor" marginTop="spacing20" style={styles.card}>
      {transactionSubType === MF_TXN_SUB_TYPE.SIP_TXN_SUB_TYPE && (
        <Box style={styles.columns}>
          <Column
            heading={
              <>
                <CustomOrdinalDate outerVariant="text12" innerVariant="text8" color="lightPlaceHolder" />
                <TextSpace />
                {t('common.sip')}
              </>
            }
          >
            <CustomOrdinalDate date={next} outerVariant="text12SB" innerVariant="text8B" />
          </Column>
          <Column ruled heading={t('diy.next_sip')}>
            <CustomOrdinalDate date={nextSip} outerVariant="text12SB" innerVariant="text8B" />
          </Column>
          <Column ruled heading={t('diy.instalments')}>
            <Text variant="text12SB" textAlign="center">
              {translateIfKey(String(instalments ?? ''))}
            </Text>
          </Column>
        </Box>
      )}
      <Text variant="text12" color="darkGrayText" textAlign="center" padding="spacing12">
        {t('diy.nav_is_subject')}
      </Text>
    </Box>
  );
}

interface ColumnProps {
  heading: ReactNode;
  children: ReactNode;
  /** A line separates it from the column before. */
  ruled?: boolean;
}

const Column = ({ heading, children, ruled }: ColumnProps) => (
  <Box style={[styles.column, ruled && styles.ruled]}>
    <Text variant="text12" color="lightPlaceHolder">
      {heading}
    </Text>
    <Box paddingTop="spacing4">{children}</Box>
  </Box>
);

const rule = `${colors.darkGrayText}80`;

const styles = StyleSheet.create({
  card: { borderRadius: spacing.spacing16 },
  columns: { flexDirection: 'row', borderBottomWidth: 0.3, borderColor: rule },
  column: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: spacing.spacing12,
    paddingHorizontal: spacing.spacing4,
  },
  ruled: { borderLeftWidth: 0.3, borderColor: rule },
});
