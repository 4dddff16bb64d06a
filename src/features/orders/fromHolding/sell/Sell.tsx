import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFundDetails } from '#/bank/funds/fundQueries';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { HoldingBlock } from '../../HoldingBlock';
import { useOrderAnalytics } from '../../useOrderAnalytics';
import { EntryBlock } from '../EntryBlock';
import { emptyEntry, enterText } from '../entry';
import { factsOfHolding } from '../holdingFacts';
import { OrderForm } from '../OrderForm';
import { usePendingTotal } from '../pendingOrders';
import { useSourceHolding } from '../useSourceHolding';
import { canSell, isLockedIn, saleProblem, withAllUnits } from './rules';

/** The form to sell a part of a holding, or everything that can be sold. */
export function Sell() {
  const { t } = useTranslation();
  const { productData, goal } = useParams<'sell_journey', 'sell'>();
  const holding = useSourceHolding(productData);
  const { click } = useOrderAnalytics(goal?.goalType, analyticsKeys.pages.Scheme_Detail_Sell);
  const { fund } = useFundDetails(holding.instrumentId!);
  const pending = usePendingTotal(holding);
  const [entered, setEntry] = useState(emptyEntry());
  const entry = entered.isAll ? withAllUnits(holding) : entered;
  const [isDirty, setIsDirty] = useState(false);
  const problem = saleProblem(entry, fund, holding);

  const review = () => {
    click(analyticsKeys.cta.Continue);
    const { mode, isAll, amount, unit } = entry;
    pushOnce('sell_journey', {
      screen: 'review_sell',
      params: {
        fromInstrument: holding,
        fromInsDetails: holding.instrumentFullName ?? '',
        amount,
        unit,
        folio: holding.serviceProviderAccountNumber ?? '',
        isAllUnitsChecked: isAll,
        activeBtnIndex: mode,
        goalProp: goal,
      },
    });
  };
  return (
    <OrderForm
      type="sell"
      title={t('sell.sell')}
      pending={pending}
      isDirty={isDirty}
      notes={[
        isLockedIn(fund, holding) ? t('sell.elss_scheme_lock_period_message') : undefined,
        fund?.mutualFundsExitLoad,
      ]}
      canContinue={canSell(entry) && !problem}
      onContinue={review}
    >
      <HoldingBlock holding={holding} facts={factsOfHolding(holding, goal, t, { withGains: true })} />
      <EntryBlock
        label={t('sell.sell_by')}
        modeLabels={[t('sell.amount'), t('sell.unit')]}
        entry={entry}
        onMode={mode => {
          if (mode !== entry.mode) setEntry(emptyEntry(mode));
        }}
        allLabel={entry.mode ? t('sell.full_units') : undefined}
        onAll={() => setEntry(entry.isAll ? emptyEntry(entry.mode) : withAllUnits(holding))}
        onType={typed => {
          setIsDirty(true);
          setEntry(before => enterText(before, typed));
        }}
        problem={problem}
      />
    </OrderForm>
  );
}
