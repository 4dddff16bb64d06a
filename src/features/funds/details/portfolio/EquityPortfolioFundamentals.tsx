import { useTranslation } from 'react-i18next';
import type { FundAnalytics, SchemeHolding } from '#/bank/funds/fundQueries';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/layout/separators';
import { testIds } from '#/components/global/testIds';
import { SecuritiesExposureIcon } from '#/icons';
import { figureOf } from '../../figures';
import { sectorsOf, topSum } from '../../slices';
import { DetailColumn } from '../DetailColumn';
import { AssetTypeId } from '../fundComposition';
import { SectionCard } from '../SectionCard';

const ids = testIds.fundDetailsFlow.equityPortfolioFundamentals;

interface EquityPortfolioFundamentalsProps {
  fund: FundDetailData;
  /** The largest first. */
  holdings: SchemeHolding[];
  analytics: FundAnalytics;
  effectiveDate: string;
}

/** Key figures about the fund's holdings, either of shares or of bonds. */
export function EquityPortfolioFundamentals({
  fund,
  holdings,
  analytics,
  effectiveDate,
}: EquityPortfolioFundamentalsProps) {
  const { t } = useTranslation();
  return (
    <SectionCard
      Icon={SecuritiesExposureIcon}
      title={t('fund_details.portfolio_fundamentals')}
      subTitle={effectiveDate}
      iconKey="fund_details_portfolio_icon"
      titleKey="fund_details_portfolio_title"
      subTitleKey="fund_details_portfolio_effective_date"
      isCollapsible
    >
      {fund.assetId === AssetTypeId.Debt ? (
        <DebtPortfolioFundamentals fund={fund} />
      ) : (
        <EquityFundamentals fund={fund} holdings={holdings} analytics={analytics} />
      )}
    </SectionCard>
  );
}

function EquityFundamentals({
  fund,
  holdings,
  analytics,
}: Omit<EquityPortfolioFundamentalsProps, 'effectiveDate'>) {
  const holdsShares = fund.assetId === AssetTypeId.Equity || fund.assetId === AssetTypeId.Hybrid;
  const securities = holdings.map(({ securityExposure }) => securityExposure);
  const sectors = sectorsOf(holdings)
    .map(({ percentage }) => percentage)
    .sort((a, b) => b - a);
  return (
    <>
      <Box flexDirection="row">
        <DetailColumn
          width="64%"
          subText="fund_details.top_10_holdings"
          text={figureOf(holdsShares ? topSum(securities, 10) : 0, '%')}
          subTextTestKey={ids.fund_details_top_10_holdings_sub_text}
          textTestKey={ids.fund_details_top_10_holdings}
        />
        <DetailColumn
          width="36%"
          subText="fund_details.top_3_sectors"
          text={figureOf(holdsShares ? topSum(sectors, 3) : 0, '%')}
          subTextTestKey={ids.fund_details_top_3_sector_sub_text}
          textTestKey={ids.fund_details_top_3_sector}
        />
      </Box>
      <Separator marginVertical="spacing4" />
      <Box flexDirection="row">
        <DetailColumn
          width="64%"
          subText="fund_details.p_e_value"
          text={figureOf(analytics.peScore)}
          explanation={[
            'fund_details.pe_modal',
            'fund_details.pe_modal_desc',
            [
              ids.fund_details_pe_modal_title,
              ids.fund_details_pe_modal_desc,
              ids.fund_details_pe_modal_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_p_e_sub_text}
          textTestKey={ids.fund_details_p_e_value}
          infoIconTestKey={ids.fund_details_p_e_sub_text_info_icon}
        />
        <DetailColumn
          width="36%"
          subText="fund_details.p_b_value"
          text={figureOf(analytics.pbScore)}
          explanation={[
            'fund_details.pb_modal',
            'fund_details.pb_modal_desc',
            [
              ids.fund_details_pb_modal_title,
              ids.fund_details_pb_modal_desc,
              ids.fund_details_pb_modal_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_p_b_sub_text}
          textTestKey={ids.fund_details_p_b_value}
          infoIconTestKey={ids.fund_details_p_b_sub_text_info_icon}
        />
      </Box>
    </>
  );
}

const DebtPortfolioFundamentals = ({ fund }: { fund: FundDetailData }) => (
  <>
    <Box flexDirection="row">
      <DetailColumn width="64%" subText="fund_details.avg_maturity" text={figureOf(fund.averageMaturity)} />
      <DetailColumn
        width="36%"
        subText="fund_details.yield_to_maturity"
        text={figureOf(fund.yieldToMaturity, '%')}
      />
    </Box>
    <Separator marginVertical="spacing4" />
    <DetailColumn subText="fund_details.modified_duration" text={figureOf(fund.modDuration)} />
  </>
);
