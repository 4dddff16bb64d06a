import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** By what mix of risk and return a customer invests: they choose it, or answer questions that tell it. */
export const RiskProfileStack = journey<'risk_profile'>({
  select_risk_profile: fetched(async () => (await import('./SelectRiskProfile')).SelectRiskProfile),
  evaluate_risk_profile: fetched(async () => (await import('./EvaluateRiskProfile')).EvaluateRiskProfile),
  risk_profile_result: fetched(async () => (await import('./RiskProfileResult')).RiskProfileResult),
});
