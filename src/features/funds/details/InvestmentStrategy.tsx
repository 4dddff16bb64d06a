import { useTranslation } from 'react-i18next';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { InvestmentStrategyIcon } from '#/icons';
import { SectionCard } from './SectionCard';

const ids = testIds.fundDetailsFlow.fund_details_investment_strategy;

export function InvestmentStrategy({ objective }: { objective: string }) {
  const { t } = useTranslation();
  return (
    <SectionCard
      Icon={InvestmentStrategyIcon}
      title={t('fund_details.investment_strategy')}
      titleKey={ids.fund_details_investment_strategy_title}
    >
      <Text variant="text14" color="primaryText" {...testID(ids.fund_details_investment_strategy_details)}>
        {objective}
      </Text>
    </SectionCard>
  );
}
