import { useEffect, useState } from 'react';
import { Box } from '#/components/packages/Box';
import { useOnChange } from '#/core/hooks/useOnChange';
import { ScrollView } from '#/platform/lists';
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

type DematSection = 'marketCapDemat' | 'sectoAllocDemat';

/** Identifies a demat account. Its index may change when the accounts are reloaded. */
const nameOf = ({ key, extraText }: { key: string; extraText: string }) => `${extraText} ${key}`;

/** How many characters of an account's number fit. */
const MAX_LABEL_LENGTH = 12;

/** What the customer's shares are worth, and how they are spread. */
export function PortfolioAnalyzer() {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { info: InfoIcon } = getIcons();
  const linkReferenceMap = useAppSelector(state => state.home.linkReferenceMap);
  const colors = useAppSelector(state => state.app.cmsCommonMisc.portfolioAnalyser);
  const { portfolioTrend, marketCap, sectorAllocation } = useAppSelector(state => state.portfolioAnalyser);
  const [range, setRange] = useState<TimeRange>(0);
  /** The names of the chosen accounts. By default, a chart shows all of them. */
  const [chosen, setChosen] = useState<Partial<Record<DematSection, string>>>({});
  const [openSection, setOpenSection] = useState<'timeRange' | DematSection>();

  const demats = getDematOptions(Object.values(linkReferenceMap));
  const options = [
    { key: texts.allDemats, extraText: '', links: [...new Set(demats.flatMap(({ links }) => links))] },
    ...demats,
  ];
  const ranges = getTransactionTimeRange();
  const indexOf = (section: DematSection) =>
    Math.max(
      options.findIndex(option => nameOf(option) === chosen[section]),
      0,
    );
  const linksOf = (section: DematSection) => options[indexOf(section)].links;
  const labelOf = (section: DematSection) => options[indexOf(section)].key.slice(-MAX_LABEL_LENGTH);

  const loadTrend = () => {
    dispatch(getPortfolioTrendData(getPortfolioAnalyserMonthFilterData(range)));
  };
  const loadMarketCap = () => {
    const links = linksOf('marketCapDemat');
    dispatch(links.length ? getMarketCapData(links) : emptyAccountChart('marketCap'));
  };
  const loadSectors = () => {
    const links = linksOf('sectoAllocDemat');
    dispatch(links.length ? getSectorAllocationData(links) : emptyAccountChart('sectorAllocation'));
  };
  useOnChange(range, loadTrend);
  useOnChange(linksOf('marketCapDemat').join(), loadMarketCap);
  useOnChange(linksOf('sectoAllocDemat').join(), loadSectors);
  // Otherwise the next visit would start with the charts of this one.
  useEffect(() => () => void dispatch(resetPortfolioAnalyserData()), []);

  const charts = [portfolioTrend, marketCap, sectorAllocation];
  const { data: trend } = portfolioTrend;
  const { data: caps } = marketCap;
  const { data: sectors } = sectorAllocation;
  return (
    <SafeArea
      apiError={charts.some(({ status }) => status.error)}
      loading={charts.some(({ status }) => status.loading)}
      retry={() => {
        loadTrend();
        loadMarketCap();
        loadSectors();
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
            primaryIcon={<InfoIcon />}
            message={texts.portfolioAnalyzerBanner}
            style={{ borderRadius: 0 }}
          />
          <ChartSection
            title={texts.portfolioTrend}
            filter={texts[ranges[range].key]}
            onFilter={() => setOpenSection('timeRange')}
            isLoading={portfolioTrend.status.loading}
          >
            {trend && trend.xAxisData.length > 1 ? (
              <InteractiveChart {...trend} lineColor={colors?.trend} gridColor={colors?.trendGrid} />
            ) : undefined}
          </ChartSection>
          <ChartSection
            title={texts.marketCapitalization}
            filter={labelOf('marketCapDemat')}
            onFilter={() => setOpenSection('marketCapDemat')}
            isLoading={marketCap.status.loading}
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
            onFilter={() => setOpenSection('sectoAllocDemat')}
            isLoading={sectorAllocation.status.loading}
          >
            {sectors?.chartData.length ? <HorizontalBarGraph barData={sectors.chartData} /> : undefined}
          </ChartSection>
        </ScrollView>
      </Box>
      <BottomSheetOptions
        title={openSection === 'timeRange' ? texts.selectDuration : texts.selectDematAccount}
        options={openSection === 'timeRange' ? ranges : options}
        useKeyAsIs={openSection !== 'timeRange'}
        activeIndex={openSection && (openSection === 'timeRange' ? range : indexOf(openSection))}
        visible={openSection !== undefined}
        dismiss={() => setOpenSection(undefined)}
        onSelect={index => {
          if (openSection === 'timeRange') setRange(index as TimeRange);
          else if (openSection) setChosen({ ...chosen, [openSection]: nameOf(options[index]) });
        }}
      />
    </SafeArea>
  );
}
