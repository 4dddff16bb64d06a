import { useDeferredValue } from 'react';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { SectionErrorBoundaries } from '#/components/global/layout/SectionErrorBoundaries';
import { hasInvestmentReturnsCalculator } from '#/core/money/futureValue';
import { useParams } from '#/core/navigation/navigation';
import { AdvancedRatio, hasRatios } from './AdvancedRatio';
import { AMCInfo } from './AMCInfo';
import { Dividend } from './Dividend';
import { DocumentsInfo } from './DocumentsInfo';
import { FundManagerDetails } from './FundManagerDetails';
import { InvestButton } from './InvestButton';
import { InvestmentStrategy } from './InvestmentStrategy';
import { Portfolio } from './portfolio/Portfolio';
import { RiskMeter } from './RiskMeter';
import { FundHistory } from './returns/FundHistory';
import { ReturnCalculator } from './returns/ReturnCalculator';
import { SchemeDetails } from './SchemeDetails';
import { SchemeRating } from './SchemeRating';

/** All details of a fund, in sections. A new fund that is still on offer has no history. */
export function FundOverview({ fund }: { fund: FundDetailData }) {
  const { isDataComingFromNfo: isNew, isCart } = useParams<'fund_details'>();
  const { fundRating = 0, fundObjective = '', riskColourName, fundDividendData, fundManagerDetails } = fund;
  // The lower part of the page is rendered in the background, without delaying the price history.
  const isLowerPartDue = useDeferredValue(true, false);
  return (
    <>
      <SectionErrorBoundaries>
        {!isNew && <FundHistory instrumentId={fund.instrumentId} />}
        {!isNew && <SchemeRating fundRating={fundRating} />}
        {fundObjective.trim() !== '' && <InvestmentStrategy objective={fundObjective} />}
      </SectionErrorBoundaries>
      {isLowerPartDue && (
        <SectionErrorBoundaries>
          {riskColourName !== undefined && <RiskMeter riskName={riskColourName} />}
          <SchemeDetails fund={fund} />
          {Boolean(fundDividendData?.length) && <Dividend dividends={fundDividendData!} />}
          {!isNew && hasRatios(fund) && <AdvancedRatio fund={fund} />}
          {hasInvestmentReturnsCalculator(fund) && <ReturnCalculator fund={fund} />}
          <Portfolio fund={fund} />
          {Boolean(fundManagerDetails?.length) && <FundManagerDetails managers={fundManagerDetails!} />}
          <DocumentsInfo schemeCode={fund.instrumentTarvexCode} />
          <AMCInfo fund={fund} />
          {!isNew && !isCart && <InvestButton fund={fund} />}
        </SectionErrorBoundaries>
      )}
    </>
  );
}
