import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { FlatList } from '#/platform/lists';
import { getInvestmentText } from '../accounts/offer';
import { AssetCardVertical } from '../kit/assetClasses/AssetCardVertical';
import { NetworthCard } from '../kit/assetClasses/NetworthCard';
import { AppBar } from '../kit/bars/AppBar';
import { getSpendCatgoryColor } from '../kit/charts/analyserColors';
import { HeaderBar } from '../kit/charts/HeaderBar';
import { PieCharts } from '../kit/charts/PieCharts';
import { GradientBarContainer } from '../kit/lists/GradientBarContainer';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import { Screens, useScreenParams } from '../navigation/Screens';
import { AssetStringMap } from '../settings/constants';
import { TestID } from '../settings/testIds';
import { useAppSelector, useTranslations } from '../store/hooks';

/** One class of accounts, by kind. */
export function Assets() {
  const { type = 'DEPOSIT' } = useScreenParams<'sdk_assets'>();
  const texts = useTranslations();
  const assetClass = useAppSelector(state => state.home.dashboardData.allAsset?.[type]);
  const { count = 0, totalBalance, accountSubType = [] } = assetClass ?? {};
  const isBank = type === 'DEPOSIT';
  const slices = accountSubType
    .filter(one => one.totalBalance !== undefined)
    .map((one, index) => ({
      key: `pie-${index}`,
      value: Math.abs(one.totalBalance ?? 0),
      color: getSpendCatgoryColor(one.type),
    }));
  return (
    <SafeArea>
      <AppBar bottomBorder={false} title={`${texts[AssetStringMap[type] ?? 'blank']} (${count})`} />
      <FlatList
        data={accountSubType}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyExtractor={one => one.type}
        style={styles.list}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <Box backgroundColor="NEUTRAL.900" marginBottom={16}>
            <NetworthCard
              showInfo
              networth={totalBalance}
              title={
                isBank
                  ? texts.totalCurrentValue
                  : getInvestmentText(
                      texts.aggCurrentValue,
                      texts.aggCurrentValueEquities,
                      texts.aggCurrentValueEtf,
                    )
              }
              tooltipDesc={
                isBank
                  ? texts.networthInfoMessageBankOnly
                  : getInvestmentText(
                      texts.currentValueDesc,
                      texts.currentValueDescEquities,
                      texts.currentValueDescEtf,
                    )
              }
            />
            <GradientBarContainer style={styles.chart}>
              {slices.some(({ value }) => value > 0) ? (
                <PieCharts pieData={slices} netWorth={totalBalance} testID={TestID.piechart} />
              ) : (
                <Box height={24} />
              )}
              <HeaderBar
                testId={TestID.headerBarView}
                listData={accountSubType.map(one => ({ type: one.type, count: one.count ?? 0 }))}
              />
            </GradientBarContainer>
          </Box>
        }
        ListFooterComponent={<Box height={200} />}
        renderItem={({ item }) =>
          item.count ? (
            <Box marginHorizontal={20} marginBottom={16}>
              <AssetCardVertical
                label={texts[AssetStringMap[item.type] ?? 'blank']}
                count={item.count}
                totalBalance={item.totalBalance}
                percentageChange={item.growth}
                showPercentage={false}
                type={item.type}
                onPress={() =>
                  Navigation.navigate(Screens.ACCOUNTS, { params: { type, subType: item.type } })
                }
              />
            </Box>
          ) : null
        }
      />
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, backgroundColor: '#FFFFFF' },
  chart: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 8 },
});
