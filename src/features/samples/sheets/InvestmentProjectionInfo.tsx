import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SimpleDataTable } from '#/components/global/lists/SimpleDataTable';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';

const ids = testIds.goalPlanningFlow;

const GROWTH = [
  { asset: 'Equity', growth: '10%' },
  { asset: 'Debt and Gold', growth: '6%' },
];

interface InvestmentProjectionInfoProps {
  isVisible: boolean;
  onClose: () => void;
}

/** The growth that the plan for a goal assumes. The bank goes by the customer's risk profile instead. */
export function InvestmentProjectionInfo({ isVisible, onClose }: InvestmentProjectionInfoProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} onBackdropPress={onClose} onSwipeComplete={onClose}>
      <Box width="100%" gap={16} {...testID(ids.goal_plan_set_investment_option_assumptions_model)}>
        <Text
          variant="text18SB"
          color="primaryText"
          {...testID(ids.goal_plan_set_investment_option_assumptions_model_title)}
        >
          {t('goal.assumptions')}
        </Text>
        <SimpleDataTable
          data={GROWTH}
          columnWidth={{ asset: '60%', growth: '40%' }}
          headerFormatters={{ asset: t('goal.assets'), growth: t('goal.annual_growth') }}
        />
        <Text variant="text12" color="greyText">
          {t('goal.calculations_disclaimer_text')}
        </Text>
        <Button size="large" label={t('common.okay')} onPress={onClose} />
      </Box>
    </SwipeableModal>
  );
}
