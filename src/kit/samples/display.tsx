import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { Donut, type Slice } from '#/components/charts/Donut';
import { LineChart } from '#/components/charts/LineChart';
import { ProgressRing } from '#/components/charts/ProgressRing';
import { StackedBar } from '#/components/charts/StackedBar';
import { Box } from '#/components/global/Box';
import { Header } from '#/components/global/bars/Header';
import { HeaderWithGradientBG } from '#/components/global/bars/HeaderWithGradientBG';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { TabViewBar } from '#/components/global/bars/TabViewBar';
import { ChartLegend } from '#/components/global/charts/ChartLegend';
import { HighlightYChartDetector } from '#/components/global/charts/HighlightYChartDetector';
import { HighlightYChartTooltip } from '#/components/global/charts/HighlightYChartTooltip';
import { OptionsRowSelector } from '#/components/global/fields/OptionsRowSelector';
import { SipLumpsumTab } from '#/components/global/fields/SipLumpsumTab';
import { AlternativeOptionDivider } from '#/components/global/layout/AlternativeOptionDivider';
import DashedLine from '#/components/global/layout/DashedLine';
import { CustomSeprator, Separator } from '#/components/global/layout/separators';
import { FolioNumberText } from '#/components/global/lists/FolioNumberText';
import { GetUserAvatar } from '#/components/global/lists/GetUserAvatar';
import { ListEnd } from '#/components/global/lists/ListEnd';
import { SimpleDataTable } from '#/components/global/lists/SimpleDataTable';
import { SipNextDateCard } from '#/components/global/lists/SipNextDateCard';
import { SipSuitableCard } from '#/components/global/lists/SipSuitableCard';
import { CoachMark, CopilotSteps } from '#/components/global/notices/CoachMark';
import ErrorView from '#/components/global/notices/ErrorView';
import { ExitLoadBox } from '#/components/global/notices/ExitLoadBox';
import { IllustrationSection } from '#/components/global/notices/IllustrationSection';
import { Message } from '#/components/global/notices/Message';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { Note } from '#/components/global/notices/Note';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { RebalancingBanner } from '#/components/global/notices/RebalancingBanner';
import { ToolTipComp } from '#/components/global/notices/ToolTipComp';
import { Animation } from '#/components/global/pictures/Animation';
import AnimationRegistry, { type AnimationName } from '#/components/global/pictures/AnimationRegistry';
import { ModalCloseIcon } from '#/components/global/sheets/ModalCloseIcon';
import { Text } from '#/components/global/Text';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { colors } from '#/components/global/theme/colors';
import {
  tncAndCommissionTextAndLinkStyles,
  tncCommonBoldAndLinkTextStyles,
} from '#/components/global/theme/commonStyles';
import { deviceHeight, deviceWidth } from '#/components/global/theme/scale';
import { defaultTheme } from '#/components/global/theme/theme';
import BottomText from '#/components/global/unused/BottomText';
import CardTripleDot from '#/components/global/unused/CardTripleDot';
import { GradientMeterChart } from '#/components/global/unused/GradientMeterChart';
import { InstrumentDetailsLabelValue } from '#/components/global/unused/InstrumentDetailsLabelValue';
import MovingContent from '#/components/global/unused/MovingContent';
import { GraySeparator, NormalSeparator } from '#/components/global/unused/separators';
import { WaveBackground } from '#/components/global/unused/WaveBackground';
import {
  CannotBreakFDSVG,
  DematModalSvg,
  NoDataIcon,
  NoInvestment,
  PenaltyChargeIcon,
  RebalancingHeaderSvg,
} from '#/icons';
import type { KitSample } from '../sample';

const { chartColors } = defaultTheme.colorArrays;
const SHARES = [52.4, 27.1, 12, 8.5].map((value, index) => ({
  key: `pie-${index}`,
  value,
  color: chartColors[index],
}));

function SelectableDonut({ single }: { single?: boolean }) {
  const [selected, setSelected] = useState<string>();
  const slices: Slice[] = SHARES.slice(0, single ? 1 : 4).map(({ key, value, color }) => ({
    key,
    value,
    svg: {
      fill: selected && selected !== key ? `${color}30` : color,
      onPress: () => setSelected(selected === key ? undefined : key),
    },
  }));
  return (
    <Box flexDirection="row" alignItems="center">
      <Donut data={slices} width={148} height={148} innerRadius="45%" outerRadius="95%" testIDKey="donut" />
      <Text variant="text14">{selected ?? 'none picked'}</Text>
    </Box>
  );
}

const START = Date.UTC(2024, 0, 1);
const createSeries = (drift: number, swing: number) =>
  Array.from({ length: 200 }, (_, day) => ({
    x: new Date(START + day * 86_400_000),
    y: 100 + day * drift + Math.sin(day / 9) * swing,
  }));
const LINES = [
  { key: 'fund', points: createSeries(0.1, 4), color: colors.primaryColor },
  { key: 'benchmark', points: createSeries(0.06, 3), color: colors.dotYellow },
];

/** The chart of a fund's history, as on the fund's page. */
function TouchableChart({ isNearEdge }: { isNearEdge?: boolean }) {
  const [index, setIndex] = useState(isNearEdge ? 190 : 60);
  const [width, height] = [deviceWidth - 32, 260];
  const [fund, benchmark] = LINES.map(({ points }) => points[index]);
  return (
    <>
      <ChartLegend
        rows={[
          { label: 'Fund', blockColor: 'primaryColor' },
          { label: 'NIFTY 500 Multicap 50:25:25 TRI', blockColor: 'dotYellow' },
        ]}
      />
      <HighlightYChartDetector
        containerWidth={width}
        offset={25}
        size={LINES[0].points.length}
        onPositionChange={setIndex}
        testID="chart"
      >
        <LineChart
          series={LINES}
          width={width}
          height={height}
          yDomain={[90, 130]}
          inset={{ top: 39, bottom: 20, left: 25, right: 25 }}
          ticks={8}
        >
          {scales => (
            <HighlightYChartTooltip
              {...scales}
              containerWidth={width}
              chartHeight={height}
              verticalIndecatorHeight={height}
              highlightedPointX={fund.x}
              formatX={x => `[${x.toISOString().slice(0, 10)}]`}
              pointsY={[
                {
                  label: 'Fund as on 12 Mar 2024',
                  value: fund.y.toFixed(2),
                  normalizedValue: fund.y,
                  blockColor: colors.primaryColor,
                },
                {
                  label: 'Benchmark',
                  value: benchmark.y.toFixed(2),
                  normalizedValue: benchmark.y,
                  blockColor: colors.dotYellow,
                },
              ]}
            />
          )}
        </LineChart>
      </HighlightYChartDetector>
    </>
  );
}

const NAME = 'Northstar Flexi Cap Opportunities Fund Direct Plan Growth';

const HOLDINGS = [
  { id: 1, name: 'Housing Development and Infrastructure Bank Limited', rating: 'AAA', weight: 9.21 },
  { id: 2, name: 'Veltra Industries', rating: 'AA+', weight: 7.5 },
  { id: 3, name: 'Aravalli Cement', rating: '-', weight: 4.02 },
];
const Holdings = (props: { data: typeof HOLDINGS; virtualized?: boolean }) => (
  <SimpleDataTable
    {...props}
    columns={['name', 'rating', 'weight']}
    columnWidth={{ name: '48%', rating: '20%' }}
    columnGap="2%"
    headerFormatters={{ name: 'Security', rating: 'Rating', weight: 'Weight' }}
    dataFormatters={{ weight: ({ weight }) => `${weight.toFixed(2)}%` }}
    headerContainerStyle={{ padding: 10 }}
    rowContainerStyle={{ paddingHorizontal: 10 }}
  />
);

function Tabs() {
  const [index, setIndex] = useState(0);
  const routes = [
    { key: 'sip', title: 'SIP', count: 3 },
    { key: 'lumpsum', title: 'Lump sum', count: 1 },
    { key: 'other', title: 'Other' },
  ];
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => (
        <Text variant="text14" padding="spacing20">
          {route.title}
        </Text>
      )}
      renderTabBar={props => <TabViewBar {...props} />}
      style={{ height: 120 }}
    />
  );
}

function Periods() {
  const [period, setPeriod] = useState('1Y');
  const options = ['6M', '1Y', '2Y', '3Y', '5Y', 'Max'].map(value => ({ label: value, value }));
  return (
    <OptionsRowSelector isFundHistory options={options} value={period} onChange={setPeriod} testIDKey="kit" />
  );
}

function Purchase() {
  const [lumpsum, setLumpsum] = useState(false);
  return (
    <SipLumpsumTab
      isSipAllowed
      isLumpsumAllowed
      lumpsumTabActive={lumpsum}
      cartType="holding"
      onPressTab={purchase => setLumpsum(purchase === 'lumpsum')}
    />
  );
}

function CoachMarkSample() {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <CoachMark
      backdropColor="rgba(0, 0, 0, 0.8)"
      tooltip={<ToolTipComp message="dashboard_holding.transact_or_tag_a_goal" handleClose={close} />}
    >
      <Box alignItems="flex-end">
        <CopilotSteps isVisible={isVisible} onCloseTooltip={close}>
          <Box backgroundColor="mainBackground" padding="spacing10">
            <Text variant="text14" onPress={() => setIsVisible(true)}>
              Folio: All
            </Text>
          </Box>
        </CopilotSteps>
      </Box>
    </CoachMark>
  );
}

/** A header above a scrolling page, in a small frame. */
function ScrolledPage({
  header,
  from = 0,
}: {
  header: (scrollY: Animated.Value) => ReactNode;
  from?: number;
}) {
  const [scrollY] = useState(() => new Animated.Value(from));
  return (
    <Box height={260} overflow="hidden" borderWidth={1} borderColor="grayBorder">
      {header(scrollY)}
      <Animated.ScrollView
        contentOffset={{ x: 0, y: from }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: false,
        })}
        style={StyleSheet.absoluteFill}
      >
        <Box height={900} />
      </Animated.ScrollView>
    </Box>
  );
}

function Search() {
  const [text, setText] = useState('');
  return <PageHeader title="Order History" searchable searchValue={text} onChangeSearchText={setText} />;
}

const PICTURE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 150"><rect width="240" height="150" rx="20" fill="#E8EEFE"/><circle cx="120" cy="75" r="40" fill="#4D70F9"/></svg>';

const Animations = () => (
  <Box flexDirection="row" flexWrap="wrap" gap={8}>
    {(Object.keys(AnimationRegistry.lottieFiles) as AnimationName[]).map(name => (
      <Box key={name} alignItems="center" backgroundColor="borderColor">
        <Animation name={name} size={120} />
        <Text variant="text8">{name}</Text>
      </Box>
    ))}
  </Box>
);

const OR = 'or';
const INFO = 'Exit load of 1% if redeemed within 365 days from the date of allotment.';

export const display: KitSample[] = [
  {
    name: 'Donut',
    group: 'Charts',
    states: [
      { label: 'four slices', element: <SelectableDonut /> },
      { label: 'one slice', element: <SelectableDonut single /> },
    ],
  },
  {
    name: 'StackedBar',
    group: 'Charts',
    states: [{ label: 'bar', element: <StackedBar segments={SHARES} /> }],
  },
  {
    name: 'ProgressRing',
    group: 'Charts',
    states: [0, 0.4, 1].map(progress => ({
      label: `${progress * 100} %`,
      element: (
        <ProgressRing
          progress={progress}
          size={62}
          color={colors.primaryColor}
          unfilledColor={colors.lightBlueBg}
          startAngle={180}
        >
          <Text variant="text12SB">{progress * 100}%</Text>
        </ProgressRing>
      ),
    })),
  },
  {
    name: 'LineChart',
    group: 'Charts',
    states: [
      {
        label: 'two lines on a grid',
        element: (
          <LineChart
            series={LINES}
            width={deviceWidth - 32}
            height={240}
            yDomain={[90, 130]}
            inset={{ top: 20, bottom: 10, left: 30, right: 10 }}
            ticks={8}
            tickLabel={value => `${value - 100}%`}
          />
        ),
      },
    ],
  },
  {
    name: 'HighlightYChartTooltip',
    group: 'Charts',
    states: [
      { label: 'in the middle', element: <TouchableChart /> },
      { label: 'near the right edge', element: <TouchableChart isNearEdge /> },
    ],
  },
  {
    name: 'GradientMeterChart',
    group: 'Charts',
    states: [0, 30, 100].map(value => ({ label: `${value}`, element: <GradientMeterChart value={value} /> })),
  },
  {
    name: 'PageHeader',
    group: 'Headers',
    states: [
      { label: 'plain', element: <PageHeader title="Deposits" /> },
      {
        label: 'a long title, cart and count',
        element: <PageHeader title={NAME} showCartIcon suffixIconIndicatorCount={3} />,
      },
      { label: 'search', element: <Search /> },
      ...[0, 10, 40, 60].map(from => ({
        label: `scrolled by ${from}`,
        element: (
          <ScrolledPage
            from={from}
            header={scrollY => (
              <PageHeader title="My Family" subTitle="Everyone's investments" overlap scrollY={scrollY} />
            )}
          />
        ),
      })),
    ],
  },
  {
    name: 'HeaderWithGradientBG',
    group: 'Headers',
    states: [
      { label: 'plain', element: <HeaderWithGradientBG title="Systematic Calendar" /> },
      {
        label: 'with room for the first card',
        element: (
          <ScrolledPage
            from={0}
            header={scrollY => (
              <HeaderWithGradientBG title="Scheme Details" isDoubleHeight scrollY={scrollY} />
            )}
          />
        ),
      },
    ],
  },
  {
    name: 'PageNavBar',
    group: 'Headers',
    states: [
      { label: 'plain', element: <PageNavBar title="Investment Profile" /> },
      {
        label: 'everything',
        element: (
          <PageNavBar
            title={NAME}
            titlePrefix
            showInfoIcon
            showBorderBottom
            showProgress
            progressInPercent={40}
          />
        ),
      },
    ],
  },
  {
    name: 'Header',
    group: 'Headers',
    states: [
      {
        label: 'with an arrow',
        element: (
          <Header color="primaryHeaderBg" size="text16SB" title="Terms and Conditions" navigation={{}} />
        ),
      },
    ],
  },
  { name: 'TabViewBar', group: 'Choices', states: [{ label: 'with counts', element: <Tabs /> }] },
  { name: 'OptionsRowSelector', group: 'Choices', states: [{ label: 'periods', element: <Periods /> }] },
  {
    name: 'SipLumpsumTab',
    group: 'Choices',
    states: [
      { label: 'both allowed', element: <Purchase /> },
      { label: 'no SIP', element: <SipLumpsumTab isLumpsumAllowed lumpsumTabActive onPressTab={() => {}} /> },
    ],
  },
  {
    name: 'SipNextDateCard',
    group: 'Cards',
    states: [
      {
        label: 'SIP',
        element: <SipNextDateCard next="28th Dec 2025" instalments="12" transactionSubType={2} />,
      },
      {
        label: 'no date, until cancelled',
        element: <SipNextDateCard instalments="common.until_i_stop" transactionSubType={2} />,
      },
      { label: 'lump sum', element: <SipNextDateCard transactionSubType={1} /> },
    ],
  },
  {
    name: 'IllustrationSection',
    group: 'Cards',
    states: [
      {
        label: 'a profile',
        element: (
          <Box paddingTop="spacing100">
            <IllustrationSection
              title="Moderately Aggressive"
              description="You look for growth and accept that values move."
              illustration={PICTURE}
            />
          </Box>
        ),
      },
    ],
  },
  {
    name: 'SipSuitableCard',
    group: 'Cards',
    states: [
      { label: 'neither', element: <SipSuitableCard /> },
      { label: 'not suitable', element: <SipSuitableCard isRecommended /> },
    ],
  },
  {
    name: 'SimpleDataTable',
    group: 'Tables',
    states: [
      { label: 'plain', element: <Holdings data={HOLDINGS} /> },
      {
        label: 'a thousand rows',
        element: (
          <Box height={300}>
            <Holdings
              virtualized
              data={Array.from({ length: 1000 }, (_, id) => ({ ...HOLDINGS[id % 3], id }))}
            />
          </Box>
        ),
      },
    ],
  },
  {
    name: 'NoDataFound',
    group: 'Empty, loading, failed',
    states: [
      { label: 'default', element: <NoDataFound /> },
      { label: 'schemes', element: <NoDataFound message /> },
      { label: 'funds', element: <NoDataFound isJourneyFromDiy /> },
      { label: 'goals', element: <NoDataFound goal /> },
    ],
  },
  {
    name: 'Message',
    group: 'Empty, loading, failed',
    states: [
      {
        label: 'with a picture',
        element: (
          <Message picture={<NoDataIcon />} title="No records found" text="You have had no reports." />
        ),
      },
      { label: 'only text', element: <Message title="Sorry about that!" text="We could not load this." /> },
    ],
  },
  {
    name: 'ErrorView',
    group: 'Empty, loading, failed',
    states: [
      {
        label: 'no orders',
        element: (
          <Box height={500}>
            <ErrorView
              icon={<NoInvestment />}
              title="No orders yet"
              description="Your orders will stand here as soon as you have placed one."
              label="Start Investing"
            />
          </Box>
        ),
      },
    ],
  },
  {
    name: 'Animation',
    group: 'Pictures',
    states: [{ label: 'all', element: <Animations /> }],
    open: isVisible =>
      isVisible && (
        <Box height={deviceHeight}>
          <Animation name="luminara_greeting" cover loop={false} style={StyleSheet.absoluteFill} />
        </Box>
      ),
  },
  {
    name: 'PageLoader',
    group: 'Empty, loading, failed',
    states: [
      { label: 'default', element: <PageLoader /> },
      { label: 'the cart', element: <PageLoader cartLoading createHolding /> },
      { label: 'a spinner', element: <PageLoader newLoader={false} cartLoading /> },
    ],
  },
  {
    name: 'CopilotSteps',
    group: 'Small',
    states: [{ label: 'press the folio', element: <CoachMarkSample /> }],
  },
  {
    name: 'ContinousTextWithBoldAndLink',
    group: 'Small',
    states: [
      {
        label: 'terms',
        element: (
          <ContinousTextWithBoldAndLink
            textString="I accept the <a>terms and conditions</a> and the <a>commission structure</a>"
            onLinkPress={() => {}}
            {...tncCommonBoldAndLinkTextStyles}
          />
        ),
      },
      {
        label: 'a paragraph',
        element: (
          <ContinousTextWithBoldAndLink
            textString="Orders placed after <b>3:00 PM</b> get the next day's NAV. <a>Read more</a>"
            isSingleLineForBoxView={false}
            onLinkPress={() => {}}
            {...tncAndCommissionTextAndLinkStyles}
          />
        ),
      },
    ],
  },
  {
    name: 'ListEnd',
    group: 'Small',
    states: [false, true].map(isNextPageFailing => ({
      label: isNextPageFailing ? 'the next page failed' : 'the next page is on its way',
      element: <ListEnd list={{ isFetchingNextPage: true, isNextPageFailing, tryAgain: () => {} }} />,
    })),
  },
  {
    name: 'Display bits',
    group: 'Small',
    states: [
      { label: 'folio', element: <FolioNumberText folioNumber="910012345678/21" /> },
      {
        label: 'label and value',
        element: (
          <InstrumentDetailsLabelValue label="diy.instalments" value="₹ 5,000" valueVariant="text24B" />
        ),
      },
      { label: 'exit load', element: <ExitLoadBox exitLoad={INFO} /> },
      {
        label: 'notes',
        element: (
          <Box gap={10}>
            <Note hasIcon>{INFO}</Note>
            {(['warning', 'caution', 'error'] as const).map(tone => (
              <Note key={tone} tone={tone}>
                {INFO}
              </Note>
            ))}
          </Box>
        ),
      },
      { label: 'close', element: <ModalCloseIcon /> },
      { label: 'penalty', element: <PenaltyChargeIcon /> },
      {
        label: 'avatars',
        element: (
          <Box flexDirection="row" gap={10}>
            {[1, 2, undefined].map(gender => (
              <GetUserAvatar key={gender ?? 0} gender={gender} />
            ))}
          </Box>
        ),
      },
      { label: 'divider', element: <AlternativeOptionDivider>{OR}</AlternativeOptionDivider> },
      {
        label: 'separators',
        element: (
          <>
            <Separator />
            <NormalSeparator />
            <GraySeparator />
            <CustomSeprator />
            <DashedLine />
          </>
        ),
      },
      { label: 'moving arrow', element: <MovingContent isVisible /> },
      { label: 'footer', element: <BottomText>{<Text variant="text14">Version 1.0.0</Text>}</BottomText> },
    ],
  },
  {
    name: 'Backgrounds',
    group: 'Pictures',
    states: [
      { label: 'rebalancing', element: <RebalancingBanner /> },
      { label: 'rebalancing, only the picture', element: <RebalancingHeaderSvg /> },
      { label: 'waves', element: <WaveBackground /> },
      { label: 'demat', element: <DematModalSvg /> },
      { label: 'a deposit that can’t be broken', element: <CannotBreakFDSVG /> },
      {
        label: 'dots',
        element: (
          <Box height={60} backgroundColor="balanceBlueBox">
            <CardTripleDot />
          </Box>
        ),
      },
    ],
  },
];
