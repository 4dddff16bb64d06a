import { useTranslation } from 'react-i18next';
import type { InvestmentParams } from '#/bank/funds/types';
import { Button } from '#/components/global/buttons/Button';
import { testIds } from '#/components/global/testIds';
import { flowGoalPlanning } from '#/core/constants';

interface ViewCartButtonBlockProps extends Pick<InvestmentParams, 'flowName' | 'fromModel'> {
  onPress: () => void;
  loading?: boolean;
}

/** Leads from the list of funds to the cart, or back to the goal or portfolio that the funds are for. */
export function ViewCartButtonBlock({ flowName, fromModel, onPress, loading }: ViewCartButtonBlockProps) {
  const { t } = useTranslation();
  const portfolioOrCart = fromModel ? 'common.go_to_portfolio' : 'common.go_to_cart';
  return (
    <Button
      size="large"
      label={t(flowName === flowGoalPlanning ? 'common.go_to_nestora' : portfolioOrCart)}
      isLoading={loading}
      disabled={loading}
      onPress={onPress}
      buttonKey={testIds.diyFlow.diy_investment_cart_place_order_btn}
    />
  );
}
