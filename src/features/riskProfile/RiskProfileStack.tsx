import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** The choice of a risk profile, directly or by a questionnaire. */
export const RiskProfileStack = journey<'risk_profile'>({
  select_risk_profile: fetched(async () => (await import('./SelectRiskProfile')).SelectRiskProfile),
  evaluate_risk_profile: fetched(async () => (await import('./EvaluateRiskProfile')).EvaluateRiskProfile),
  risk_profile_result: fetched(async () => (await import('./RiskProfileResult')).RiskProfileResult),
});
