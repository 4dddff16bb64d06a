import { Box } from '#/components/packages/Box';
import { getInvestmentText } from '../../accounts/offer';
import { depositoryIcon } from '../../accounts/rules';
import { formatTimeStamp } from '../../format/dates';
import { useAppSelector, useTranslations } from '../../store/hooks';
import { PortfolioHeader } from './PortfolioHeader';

/** The total value of the demat account on display. */
export function DematTotal({ fipId }: { fipId?: string }) {
  const texts = useTranslations();
  const { header, holdings } = useAppSelector(state => state.equity);
  const { totalValue, recordUpdatedDate } = header;
  if (!totalValue)
    return holdings.status.loading && <Box height={116} borderRadius={16} backgroundColor="NEUTRAL.800" />;
  return (
    <PortfolioHeader
      title={getInvestmentText(
        texts.aggCurrentValue,
        texts.aggCurrentValueEquities,
        texts.aggCurrentValueEtf,
      )}
      totalValue={totalValue}
      description={`${texts.asOf} ${formatTimeStamp(recordUpdatedDate)}`}
      SVGIcon={depositoryIcon(fipId)}
    />
  );
}
