import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '#/components/packages/Box';
import { useOnChange } from '#/core/hooks/useOnChange';
import { getDematOptions } from '../accounts/rules';
import {
  getPortfolioAnalyserMonthFilterData,
  getTransactionTimeRange,
  type TimeRange,
} from '../format/months';
import { AppBar } from '../kit/bars/AppBar';
import { ChartSection } from '../kit/charts/ChartSection';
import { HorizontalBarGraph } from '../kit/charts/HorizontalBarGraph';
import { InteractiveChart } from '../kit/charts/InteractiveChart';
import { LegendedChart } from '../kit/charts/LegendedChart';
import { Legends } from '../kit/charts/Legends';
import { PieCharts } from '../kit/charts/PieCharts';
import { getIcons } from '../kit/icons';
import { Toast } from '../kit/notices/Toast';
import { SafeArea } from '../kit/SafeArea';
import { BottomSheetOptions } from '../kit/sheets/BottomSheetOptions';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';
import {
  emptyAccountChart,
  getMarketCapData,
  getPortfolioTrendData,
  getSectorAllocationData,
  resetPortfolioAnalyserData,
} from '../store/portfolioAnalyser';

type Section = 'timeRange' | 'marketCapDemat' | 'sectoAllocDemat';

/** How many characters of an account's number fit. */
const SHOWN = 12;

/** What the customer's shares are worth, and how they are spread. */
export function PortfolioAnalyzer() {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { info: Info } = getIcons();
  const linkReferenceMap = useAppSelector(state => state.home.linkReferenceMap);
  const colors = useAppSelector(state => state.app.cmsCommonMisc.portfolioAnalyser);
  const { portfolioTrend, marketCap, sectorAllocation } = useAppSelector(state => state.portfolioAnalyser);
  const [chosen, setChosen] = useState({ timeRange: 0, marketCapDemat: 0, sectoAllocDemat: 0 });
  const [open, setOpen] = useState<Section>();

  const demats = getDematOptions(Object.values(linkReferenceMap));
  const options = [
    { key: texts.allDemats, extraText: '', links: [...new Set(demats.flatMap(({ links }) => links))] },
    ...demats,
  ];
  const ranges = getTransactionTimeRange();
  const linksOf = (section: Section) => options[chosen[section]]?.links ?? [];
  const labelOf = (section: Section) => (options[chosen[section]]?.key ?? texts.allDemats).slice(-SHOWN);

  const askTrend = () => {
    const months = getPortfolioAnalyserMonthFilterData(chosen.timeRange as TimeRange);
    dispatch(getPortfolioTrendData(months));
  };
  const askMarket = () => {
    const links = linksOf('marketCapDemat');
    dispatch(links.length ? getMarketCapData(links) : emptyAccountChart('marketCap'));
  };
  const askSectors = () => {
    const links = linksOf('sectoAllocDemat');
    dispatch(links.length ? getSectorAllocationData(links) : emptyAccountChart('sectorAllocation'));
  };
  useOnChange(chosen.timeRange, askTrend);
  useOnChange(linksOf('marketCapDemat').join(), askMarket);
  useOnChange(linksOf('sectoAllocDemat').join(), askSectors);
  // Otherwise the next visit would start with the charts of this one.
  useEffect(() => () => void dispatch(resetPortfolioAnalyserData()), []);

  const charts = [portfolioTrend, marketCap, sectorAllocation];
  const { data: trend } = portfolioTrend;
  const { data: caps } = marketCap;
  const { data: sectors } = sectorAllocation;
  return (
    <SafeArea
      apiError={charts.some(({ hasFailed }) => hasFailed)}
      loading={charts.some(({ isFetching }) => isFetching)}
      retry={() => {
        askTrend();
        askMarket();
        askSectors();
      }}
    >
      <AppBar bottomBorder={false} title={texts.portfolioAnalyser} />
      <Box flex={1} backgroundColor="NEUTRAL.50">
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ gap: 8, paddingBottom: 32 }}
        >
          <Toast
            type="destructive"
            primaryIcon={<Info />}
            message={texts.portfolioAnalyzerBanner}
            style={{ borderRadius: 0 }}
          />
          <ChartSection
            title={texts.portfolioTrend}
            filter={texts[ranges[chosen.timeRange].key]}
            onFilter={() => setOpen('timeRange')}
            isLoading={portfolioTrend.isFetching}
          >
            {trend && trend.xAxisData.length > 1 ? (
              <InteractiveChart {...trend} lineColor={colors?.trend} gridColor={colors?.trendGrid} />
            ) : undefined}
          </ChartSection>
          <ChartSection
            title={texts.marketCapitalization}
            filter={labelOf('marketCapDemat')}
            onFilter={() => setOpen('marketCapDemat')}
            isLoading={marketCap.isFetching}
          >
            {caps?.legendData.length ? (
              <LegendedChart legends={<Legends data={caps.legendData} lightMode showAll />}>
                <PieCharts pieData={caps.chartData} size={160} innerRadius={35} showLabel={false} />
              </LegendedChart>
            ) : undefined}
          </ChartSection>
          <ChartSection
            title={texts.sectorAllocation}
            count={sectors?.chartData.length}
            filter={labelOf('sectoAllocDemat')}
            onFilter={() => setOpen('sectoAllocDemat')}
            isLoading={sectorAllocation.isFetching}
          >
            {sectors?.chartData.length ? <HorizontalBarGraph barData={sectors.chartData} /> : undefined}
          </ChartSection>
        </ScrollView>
      </Box>
      <BottomSheetOptions
        title={open === 'timeRange' ? texts.selectDuration : texts.selectDematAccount}
        options={open === 'timeRange' ? ranges : options}
        useKeyAsIs={open !== 'timeRange'}
        activeIndex={open && chosen[open]}
        visible={open !== undefined}
        dismiss={() => setOpen(undefined)}
        onSelect={index => open && setChosen({ ...chosen, [open]: index })}
      />
    </SafeArea>
  );
}
