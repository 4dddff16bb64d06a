import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goalIdOf } from '#/bank/goals/rules';
import { TabPages } from '#/components/global/bars/TabPages';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { disclaimers } from '#/components/global/notices/disclaimers';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { Text } from '#/components/global/Text';
import { jointInfoStrings } from '#/components/global/text/strings';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useBankChange } from '#/core/hooks/useBankCall';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { InvestmentCard } from '#/features/cart/InvestmentCard';
import { SectionDIYHeader } from '#/features/cart/SectionDIYHeader';
import { totalAmountOf } from '#/features/cart/sections';
import { ScrollView } from '#/platform/lists';
import { Ticker } from './Ticker';
import { addToCartRebalancing, inSection, ofSameScheme, type Proposal, type Section } from './transactions';

const { pages, cta } = analyticsKeys;

/** For each tab: its sections in order, and the one whose orders buy. */
const TABS: { key: 'sip' | 'lumpsum'; sections: Section[]; buys: Section }[] = [
  { key: 'sip', sections: ['startSip', 'stopSip'], buys: 'startSip' },
  { key: 'lumpsum', sections: ['sell', 'buy'], buys: 'buy' },
];

/** The orders that bring a goal back to its plan. The ticked ones go into the cart. */
export function RebalancingTransactions() {
  const { t } = useTranslation();
  const { goalItem, rebalancing, investmentType } = useParams<'rebalancing_transactions'>();
  const { handleClickEvent } = usePageLoad(pages.Overview_Review_transaction);
  const [ticked, setTicked] = useState<number[]>([]);
  const [chosenTab, setChosenTab] = useState<number>();

  const proposals = rebalancing.rebalancingTransactions.map(
    (transaction, index): Proposal => ({
      ...transaction,
      position: index,
      isSelected: ticked.includes(index),
    }),
  );
  const titles = { sip: t('goal.monthly_sip'), lumpsum: t('goal.lump_sum') };
  const routes = TABS.map(tab => ({
    ...tab,
    title: titles[tab.key],
    count: tab.sections.flatMap(section => inSection(proposals, section)).length,
  }));
  const index = chosenTab ?? (investmentType === 'lumpsum' || !routes[0].count ? 1 : 0);
  const shown = routes[index];

  const showTab = (tab: number) => {
    handleClickEvent(routes[tab].title);
    setChosenTab(tab);
  };
  const tick = (proposal: Proposal) => {
    if (!proposal.isSelected) handleClickEvent(proposal.instrumentName ?? '');
    const positions = ofSameScheme(proposals, proposal).map(({ position }) => position);
    const others = ticked.filter(position => !positions.includes(position));
    setTicked(proposal.isSelected ? others : [...others, ...positions]);
  };
  const [start, isAdding] = useBankChange(async () => {
    handleClickEvent(cta.Start_Rebalancing);
    useStore.getState().setAddDateAndId([]);
    const goalId = goalIdOf(goalItem);
    await addToCartRebalancing(goalId, proposals);
    const params = { rebalancing: true, goalId, shouldItemRefresh: true };
    return () => pushOnce('diy_journey', { screen: 'investment', params });
  });

  return (
    <ScreenFrame
      isList
      showBorderBottom
      title={t('goal.review_investment')}
      isBusy={isAdding}
      // Otherwise orders could reach the cart after the customer has left, and the next try would duplicate them.
      disable={isAdding}
      footer={
        <>
          {proposals.some(({ isHeldAway }) => isHeldAway) && (
            <Text variant="text12" color="greyText" textAlign="center">
              {t('common.held_away_schemes')}
            </Text>
          )}
          {inSection(proposals, shown.buys).length > 0 && (
            <Ticker key={shown.key} text={jointInfoStrings(disclaimers[shown.key])} />
          )}
          <Button
            size="large"
            label={t('goal.start_rebalancing')}
            isLoading={isAdding}
            disabled={!ticked.length}
            onPress={start}
          />
        </>
      }
    >
      <TabPages
        navigationState={{ index, routes }}
        onIndexChange={showTab}
        renderScene={({ route }) => (
          <ScrollView>
            {route.sections.map(section => (
              <Orders
                key={section}
                section={section}
                proposals={inSection(proposals, section)}
                onTick={tick}
              />
            ))}
            {!route.count && <NoDataFound />}
          </ScrollView>
        )}
      />
    </ScreenFrame>
  );
}

interface OrdersProps {
  section: Section;
  proposals: Proposal[];
  onTick: (proposal: Proposal) => void;
}

function Orders({ section, proposals, onTick }: OrdersProps) {
  if (proposals.length === 0) return null;
  return (
    <>
      <SectionDIYHeader
        sip={section === 'startSip' || section === 'stopSip'}
        stop={section === 'stopSip' || section === 'sell'}
        investmentCount={proposals.length}
        totalAmount={totalAmountOf(proposals)}
      />
      {proposals.map((item, index) => (
        <InvestmentCard key={item.position} item={item} index={index} editHide onSelectItem={onTick} />
      ))}
    </>
  );
}
