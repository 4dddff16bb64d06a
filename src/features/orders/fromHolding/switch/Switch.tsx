import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { testIds } from '#/components/global/testIds';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { HoldingBlock } from '../../HoldingBlock';
import { useOrderAnalytics } from '../../useOrderAnalytics';
import { EntryBlock } from '../EntryBlock';
import { emptyEntry, enterText } from '../entry';
import { factsOfHolding } from '../holdingFacts';
import { OrderForm } from '../OrderForm';
import { usePendingTotal } from '../pendingOrders';
import { TargetField } from '../schemes/TargetField';
import type { Target } from '../schemes/target';
import { useSourceHolding } from '../useSourceHolding';
import { changeMode, fillAll, switchProblem, toggleAll } from './rules';

const { cta, pages } = analyticsKeys;

/** The form to switch a part of a holding, or everything that can be sold, into another scheme of its fund house. */
export function Switch() {
  const { t } = useTranslation();
  const { holding: source, fundDetails, goal } = useParams<'switch_journey', 'stp_switch'>();
  const holding = useSourceHolding(source);
  const { name, click } = useOrderAnalytics(goal?.goalType, pages.Scheme_Detail_Switch);
  const pending = usePendingTotal(holding);
  const [target, setTarget] = useState<Target>();
  const [entered, setEntry] = useState(emptyEntry());
  const entry = entered.isAll ? fillAll(entered, holding) : entered;
  const [isDirty, setIsDirty] = useState(false);
  const problem = switchProblem(entry, target?.fund, holding);
  const isEntered = entry.isAll || entry.amount !== '' || entry.unit !== '';

  const review = () => {
    if (!target) return;
    click(cta.Continue);
    const { mode, isAll, amount, unit } = entry;
    pushOnce('switch_journey', {
      screen: 'review_switch',
      params: {
        fromInstrument: holding,
        fromInsDetails: fundDetails,
        toInstrument: target.scheme,
        activeBtnIndex: mode,
        amount,
        unit,
        folio: holding.serviceProviderAccountNumber ?? '',
        isAllUnitsChecked: isAll,
        goalProp: goal,
      },
    });
  };
  return (
    <OrderForm
      type="switch"
      title={t('switch.switch')}
      pending={pending}
      isDirty={isDirty}
      notes={[fundDetails?.mutualFundsExitLoad]}
      canContinue={isEntered && !problem && target !== undefined}
      onContinue={review}
    >
      <HoldingBlock holding={holding} facts={factsOfHolding(holding, goal, t, { withGains: true })} />
      <TargetField
        kind="switch"
        label={t('switch.switch_to')}
        placeholder={t('switch.select_to_scheme')}
        holding={holding}
        target={target}
        onChange={chosen => {
          setTarget(chosen);
          // The amount was entered for another scheme's limits.
          setEntry(emptyEntry());
        }}
        onOpen={() => click(cta.Scheme_details)}
        pageName={name}
      />
      <EntryBlock
        label={t('stp.switch_by')}
        modeLabels={[t('dashboard_holding.amount'), t('dashboard_holding.units')]}
        entry={entry}
        onMode={mode => {
          click(mode ? cta.Units : cta.Amount);
          setEntry(changeMode(entry, mode, holding));
        }}
        allLabel={entry.mode ? t('sell.full_units') : t('sell.full_amount')}
        onAll={() => setEntry(toggleAll(entry, holding))}
        onType={typed => {
          setIsDirty(true);
          setEntry(before => enterText(before, typed));
        }}
        problem={problem}
        editable={target !== undefined}
        testId={testIds.switchFlow.enter_amount}
      />
    </OrderForm>
  );
}
