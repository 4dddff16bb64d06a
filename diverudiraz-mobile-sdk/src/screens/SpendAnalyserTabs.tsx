import { useEffect, useState } from 'react';
import { checkDataFetchDelay, isDemat } from '../accounts/rules';
import { TabScreen } from '../kit/bars/TabScreen';
import { DEFAULT_FILTER } from '../kit/filters/spendsFilter';
import { TestID } from '../settings/testIds';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';
import { resetSplitAnalyserData, resetTrendAnalyserData, setSpendTabType } from '../store/spendAnalyser';
import { SpendAnalyserSplit } from './SpendAnalyserSplit';
import { SpendAnalyserTrend } from './SpendAnalyserTrend';

/** The income and spending on the customer's bank accounts. */
export function SpendAnalyserTabs() {
  const dispatch = useAppDispatch();
  const { spendAnalyser, split, trend } = useTranslations();
  const index = useAppSelector(state => state.spendAnalyser.spendsTabType);
  // The filter of the open tab. The other one shows everything.
  const [filter, setFilter] = useState(DEFAULT_FILTER);
  const linkReferenceMap = useAppSelector(state => state.home.linkReferenceMap);
  const bankAccounts = Object.values(linkReferenceMap).filter(account => !isDemat(account));
  const late = bankAccounts.map(account => checkDataFetchDelay([account]));
  const tabProps = (tab: number) => ({
    late,
    filter: tab === index ? filter : DEFAULT_FILTER,
    onFilter: setFilter,
  });
  useEffect(
    () => () => {
      dispatch(setSpendTabType(0));
      dispatch(resetSplitAnalyserData());
      dispatch(resetTrendAnalyserData());
    },
    [],
  );
  return (
    <TabScreen
      title={spendAnalyser}
      tabs={[
        { key: 'split', title: split, scene: <SpendAnalyserSplit {...tabProps(0)} /> },
        { key: 'trend', title: trend, scene: <SpendAnalyserTrend {...tabProps(1)} /> },
      ]}
      index={index}
      onIndexChange={next => {
        setFilter(DEFAULT_FILTER);
        dispatch(setSpendTabType(next));
      }}
      barTestId={TestID.spendsTabViewItem}
    />
  );
}
