import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { SimpleDataTable } from '#/components/global/lists/SimpleDataTable';
import { SimpleDataDefaultSeparator } from '#/components/global/lists/SimpleDataTableRow';
import FontIcon from '#/components/global/pictures/FontIcon';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { dateDiffirence } from '#/core/dates/dates';
import { currencyFormatterWithRupee } from '#/core/money/money';
import { DividendIcon } from '#/icons';
import { DateFormatToDD_MMM_YYYY } from './fundComposition';
import { SectionCard } from './SectionCard';

const ids = testIds.fundDetailsFlow.dividend;

type Dividends = NonNullable<FundDetailData['fundDividendData']>;

const newestFirst = (dividends: Dividends) =>
  [...dividends].sort((a, b) => dateDiffirence(b.recordDate, a.recordDate));

/** The latest dividend, and all of them in a sheet. */
export function Dividend({ dividends }: { dividends: Dividends }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const rows = newestFirst(dividends).map(({ recordDate, percentageRsPerUnit }) => ({
    recordDate: DateFormatToDD_MMM_YYYY(recordDate),
    percentageRsPerUnit: currencyFormatterWithRupee(percentageRsPerUnit, 2),
  }));
  return (
    <>
      <SectionCard
        Icon={DividendIcon}
        title={t('fund_details.dividend')}
        subTitle={rows[0].recordDate}
        titleKey={ids.fund_details_dividend}
        subTitleKey={ids.fund_details_last_dividend_date}
        aside={
          <>
            <Text
              variant="text14SB"
              color="primaryText"
              {...testID(ids.fund_details_last_dividend_percentage_rs_perUnit)}
            >
              {rows[0].percentageRsPerUnit}
            </Text>
            <FontIcon
              name="chevron-right"
              type="light"
              color={colors.primaryColor}
              accessibilityLabel={t('fund_details.dividend')}
              onPress={() => setIsOpen(true)}
              testIdKey={ids.fund_details_last_dividend_percentage_arrow_btn}
            />
          </>
        }
      />
      <DividendModel visible={isOpen} onDismiss={() => setIsOpen(false)} data={rows} />
    </>
  );
}

interface DividendModelProps {
  visible: boolean;
  onDismiss: () => void;
  /** The newest first. */
  data: { recordDate: string; percentageRsPerUnit: string }[];
}

function DividendModel({ visible, onDismiss, data }: DividendModelProps) {
  const { t } = useTranslation();
  const [isNewestFirst, setIsNewestFirst] = useState(true);
  return (
    <BottomSheetModal visible={visible} snapPoints={['90%']} isVisibileModalOverlyTitle onDismiss={onDismiss}>
      <Text
        variant="text18SB"
        color="primaryText"
        padding="spacing20"
        {...testID(ids.fund_details_dividend_modal_title)}
      >
        {t('fund_details.dividend')}
      </Text>
      <SimpleDataTable
        virtualized
        data={isNewestFirst ? data : [...data].reverse()}
        columns={['recordDate', 'percentageRsPerUnit']}
        columnWidth={{ recordDate: '50%', percentageRsPerUnit: '48%' }}
        columnGap="2%"
        textVariant="text14"
        modalTestKey={ids.dividend_modal}
        headerFormatters={{
          recordDate: (
            <ClickableText
              variant="text12"
              color="darkGrayText"
              onPress={() => setIsNewestFirst(!isNewestFirst)}
              testIdkey={ids.fund_details_dividend_record_dates}
            >
              {t(isNewestFirst ? 'common.record_date' : 'common.record_date_with_down_arrow')}
            </ClickableText>
          ),
          percentageRsPerUnit: t('common.dividend_rupees_unit'),
        }}
        headerContainerStyle={styles.row}
        rowContainerStyle={styles.row}
        Separator={RowSeparator}
      />
    </BottomSheetModal>
  );
}

const RowSeparator = () => (
  <Box alignItems="center">
    <SimpleDataDefaultSeparator width="91%" />
  </Box>
);

const styles = StyleSheet.create({
  row: { paddingVertical: scale(10), paddingHorizontal: spacing.spacing20 },
});
