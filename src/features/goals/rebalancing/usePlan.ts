import { useState } from 'react';
import { goalIdOf } from '#/bank/goals/rules';
import type { GoalItem } from '#/bank/goals/types';
import { currentAccountId } from '#/core/account';
import { navigate, useNavigationType } from '#/core/navigation';
import { showErrorToast } from '#/core/toasts';
import type { Amounts } from '../goalMath';
import type { InvestmentType } from './additionalInvestment';
import { fetchRebalancingPlan } from './plan';

/** Asks the bank how to bring a goal back to its plan, with more money or without, and opens what it proposes. */
export function usePlan(goalItem: GoalItem) {
  const navigation = useNavigationType();
  const [isPlanning, setIsPlanning] = useState(false);
  const plan = async (more: Amounts = { sip: 0, lumpsum: 0 }, investmentType?: InvestmentType) => {
    setIsPlanning(true);
    try {
      const rebalancing = await fetchRebalancingPlan(currentAccountId(), {
        goalId: goalIdOf(goalItem),
        fullRebalance: true,
        additionalLumpsumBuy: more.lumpsum,
        additionalSIPBuy: more.sip,
      });
      // The customer may have gone on to something else.
      if (navigation.isFocused()) {
        navigate('align_your_portfolio', { goalItem, rebalancing, investmentType });
      }
    } catch (failure) {
      showErrorToast(failure);
    }
    setIsPlanning(false);
  };
  return { plan, isPlanning };
}
