import { type ReactElement, useEffect } from 'react';
import { activeLinks, checkDataFetchDelay } from '../../accounts/rules';
import type { LinkedAccount } from '../../accounts/types';
import { AssetTypes } from '../../settings/constants';
import { setPortfolioTab, setShowHoldingsInformativeModal } from '../../store/equity';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { TabScreen } from '../bars/TabScreen';
import { DelaySheet } from '../notices/DelayNotices';
import { NoAccess } from '../transactions/NoTransactions';

interface DematTabsProps {
  title: string;
  tabs: { key: string; title: string; scene: ReactElement }[];
  /** The accounts that the screen is about. */
  accounts: LinkedAccount[];
}

/** A screen of tabs about demat accounts. It always opens with the first tab. */
export function DematTabs({ title, tabs, accounts }: DematTabsProps) {
  const dispatch = useAppDispatch();
  const { portfolioTab, showHoldingsInformativeModal } = useAppSelector(state => state.equity);
  useEffect(() => () => void dispatch(setPortfolioTab(0)), []);
  // Without any accounts, the tabs themselves say that there is nothing.
  const hasAccess = !accounts.length || activeLinks(accounts, AssetTypes.EQUITIES, AssetTypes.ETF).length > 0;
  return (
    <TabScreen
      title={title}
      tabs={hasAccess ? tabs : tabs.map(tab => ({ ...tab, scene: <NoAccess accounts={accounts} /> }))}
      index={portfolioTab}
      onIndexChange={index => dispatch(setPortfolioTab(index))}
      barTestId="portfolioTabViewItem"
    >
      <DelaySheet
        visible={showHoldingsInformativeModal && checkDataFetchDelay(accounts)}
        onUnderstood={() => dispatch(setShowHoldingsInformativeModal(false))}
      />
    </TabScreen>
  );
}
