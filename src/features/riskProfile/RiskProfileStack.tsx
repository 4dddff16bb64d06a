import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';

/** The choice of a risk profile, directly or by a questionnaire. */
export const RiskProfileStack = createJourneyNavigator<'risk_profile'>({
  select_risk_profile: lazyComponent(async () => (await import('./SelectRiskProfile')).SelectRiskProfile),
  evaluate_risk_profile: lazyComponent(
    async () => (await import('./EvaluateRiskProfile')).EvaluateRiskProfile,
  ),
  risk_profile_result: lazyComponent(async () => (await import('./RiskProfileResult')).RiskProfileResult),
});
