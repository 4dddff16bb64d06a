import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/layout/separators';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { testIds } from '#/components/global/testIds';
import { HYPHEN_PLACEHOLDER, TAX_SAVER_CATEGORY } from '#/core/constants';
import { formatDate } from '#/core/dates/formatDate';
import { customCurrencyFormatter, shorthandFormatterWithCurrency } from '#/core/money/money';
import { CharacteristicsIcon } from '#/icons';
import { figureOf } from '../figures';
import { DetailColumn } from './DetailColumn';
import { SectionCard } from './SectionCard';
import { SeeMoreComponent } from './SeeMoreComponent';

const ids = testIds.fundDetailsFlow.fund_detail_scheme_details;

const lockIn = ({ instrumentCategoryId, mutualFundsLockinPeriod }: FundDetailData) =>
  instrumentCategoryId === TAX_SAVER_CATEGORY ? '3 Years' : mutualFundsLockinPeriod || 'No Lock-In';

const rupees = (amount?: number) => (amount ? customCurrencyFormatter(amount) : HYPHEN_PLACEHOLDER);

/** A scheme's costs, its size, and its minimum investments. */
export function SchemeDetails({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  const [isExitLoadOpen, setIsExitLoadOpen] = useState(false);
  const exitLoad = fund.mutualFundsExitLoad || HYPHEN_PLACEHOLDER;
  return (
    <SectionCard
      Icon={CharacteristicsIcon}
      title={t('fund_details.scheme_details')}
      iconKey={ids.fund_details_scheme_details_icon}
      titleKey={ids.fund_details_scheme_details_title}
    >
      <Box flexDirection="row">
        <DetailColumn
          subText="fund_details.aum"
          text={fund.corpus ? `${shorthandFormatterWithCurrency(fund.corpus)} Cr` : HYPHEN_PLACEHOLDER}
          subTextTestKey={ids.fund_details_aum}
          textTestKey={ids.fund_details_aum_value}
        />
        <DetailColumn
          subText="fund_details.benchmark"
          text={
            <SeeMoreComponent
              content={fund.benchmarkInstrumentName ?? ''}
              testIdKey={ids.fund_details_benchmark_value}
            />
          }
          subTextTestKey={ids.fund_details_benchmark}
        />
      </Box>
      <Separator marginVertical="spacing4" />
      <Box flexDirection="row">
        <DetailColumn
          subText="fund_details.inception_date"
          text={formatDate(fund.mutualFundsAllotmentDate) || HYPHEN_PLACEHOLDER}
          subTextTestKey={ids.fund_details_inception_date}
          textTestKey={ids.fund_details_inception_date_value}
        />
        <DetailColumn
          subText="fund_details.lock_in_time"
          text={lockIn(fund)}
          subTextTestKey={ids.fund_details_lock_in_time}
          textTestKey={ids.fund_details_lock_in_time_value}
        />
      </Box>
      <Separator marginVertical="spacing4" />
      <Box flexDirection="row">
        <DetailColumn
          subText="fund_details.min_sip"
          text={rupees(fund.mutualFundsMinSIPAmount)}
          subTextTestKey={ids.fund_details_min_sip}
          textTestKey={ids.fund_details_min_sip_value}
        />
        <DetailColumn
          subText="fund_details.min_lumpsum"
          text={rupees(fund.mutualFundsMinInvestmentAmount)}
          subTextTestKey={ids.fund_details_min_lumpsum}
          textTestKey={ids.fund_details_min_lumpsum_value}
        />
      </Box>
      <Separator marginVertical="spacing4" />
      <Box flexDirection="row">
        <DetailColumn
          subText="fund_details.expense_ratio"
          text={figureOf(fund.expenseRatio, '%')}
          explanation={[
            'fund_details.expense_ratio_modal',
            'fund_details.expense_ratio_modal_desc',
            [
              ids.fund_details_expense_ratio_modal_title,
              ids.fund_details_expense_ratio_modal_desc,
              ids.fund_details_expense_ratio_modal_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_expense_ratio}
          textTestKey={ids.fund_details_expense_ratio_value}
        />
        <DetailColumn
          subText="fund_details.return_since_launch"
          text={figureOf(fund.mutualFundsReturnSinceLaunch, '%')}
          subTextTestKey={ids.fund_details_return_since_launch}
          textTestKey={ids.fund_details_return_since_launch_value}
        />
      </Box>
      <Separator marginVertical="spacing4" />
      <DetailColumn
        width="100%"
        subText="fund_details.exit_load"
        text={
          <SeeMoreComponent
            content={exitLoad}
            seeMoreTitle="common.know_more"
            seeMoreModal={() => setIsExitLoadOpen(true)}
            testIdKey={ids.fund_details_exit_load_value}
          />
        }
        explanation={[
          'fund_details.exit_load_modal',
          'fund_details.exit_load_modal_desc',
          [
            ids.fund_details_exit_load_modal,
            ids.fund_details_exit_load_modal_desc,
            ids.fund_details_exit_load_modal_button,
          ],
        ]}
        subTextTestKey={ids.fund_details_exit_load}
      />
      <ExpenseRatiomodal
        isVisible={isExitLoadOpen}
        onClose={() => setIsExitLoadOpen(false)}
        title={t('fund_details.exit_load')}
        des={exitLoad}
        descKey={ids.fund_details_exit_load_desc}
        buttonKey={ids.fund_details_exit_load_button}
        isVisibileModalOverlyTitle
      />
    </SectionCard>
  );
}
