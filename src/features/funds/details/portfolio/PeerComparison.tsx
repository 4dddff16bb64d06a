import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { FundAnalytics } from '#/bank/funds/fundQueries';
import { OptionsRowSelector } from '#/components/global/fields/OptionsRowSelector';
import { Separator } from '#/components/global/layout/separators';
import { Note } from '#/components/global/notices/Note';
import { testIds } from '#/components/global/testIds';
import { MarketCapIcon } from '#/icons';
import { SectionCard } from '../SectionCard';
import { ComparisonSection } from './ComparisonSection';

const ids = testIds.fundDetailsFlow.fund_details_performance_categoery;

const PERIODS = [
  { label: '6M', value: 'returnFor6Month' },
  { label: '1Y', value: 'returnFor1Year' },
  { label: '2Y', value: 'returnFor2Year' },
  { label: '3Y', value: 'returnFor3Year' },
  { label: '5Y', value: 'returnFor5Year' },
] as const;

/** Compares the fund with the best and the worst of its category. */
export function PeerComparison({ analytics }: { analytics: FundAnalytics }) {
  const { t } = useTranslation();
  const offered = PERIODS.filter(({ value }) => analytics[value]);
  const [period, setPeriod] = useState((offered[3] ?? offered[0])?.value);
  const { standardDeviation, sharpeRatio, sortinoRatio } = analytics;
  const returns = period && analytics[period];
  if (!returns && !standardDeviation?.fund && !sharpeRatio?.fund && !sortinoRatio?.fund) return null;
  return (
    <SectionCard
      Icon={MarketCapIcon}
      title={t('fund_details.performance_with_category')}
      titleKey={ids.fund_details_performance_with_category}
      isCollapsible
    >
      <Note tone="caution" testIdKey={ids.fund_details_peer_comparison_details}>
        {t('fund_details.peer_comparison_details')}
      </Note>
      {returns && (
        <>
          <ComparisonSection
            idKey="returns"
            title={t('fund_details.returns')}
            stat={returns}
            explanation={['fund_details.what_does_return_mean', 'fund_details.return_description']}
          />
          <OptionsRowSelector
            value={period}
            onChange={setPeriod}
            options={[...offered]}
            testIDKey={ids.fund_details_fund_analytic}
          />
        </>
      )}
      {Boolean(standardDeviation?.fund) && (
        <>
          <Separator marginVertical="spacing14" />
          <ComparisonSection
            idKey="risk"
            title={t('fund_details.risk')}
            subTitle={t('fund_details.risk_msg')}
            stat={standardDeviation!}
          />
        </>
      )}
      {Boolean(sharpeRatio?.fund) && (
        <>
          <Separator marginVertical="spacing14" />
          <ComparisonSection
            idKey="sharp_ratio"
            title={t('fund_details.sharp_ratio')}
            subTitle="3Y"
            stat={sharpeRatio!}
            explanation={['fund_details.sharp_info_modal_title', 'fund_details.advance_sharpe_desc']}
          />
        </>
      )}
      {Boolean(sortinoRatio?.fund) && (
        <>
          <Separator marginVertical="spacing14" />
          <ComparisonSection
            idKey="sortino"
            title={t('fund_details.sortino_ratio')}
            subTitle="3Y"
            stat={sortinoRatio!}
            explanation={['fund_details.what_does_p_b_ratio_mean', 'fund_details.sortino_mean_des']}
          />
        </>
      )}
    </SectionCard>
  );
}
