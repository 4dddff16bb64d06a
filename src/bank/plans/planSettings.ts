import type { FundDetailData } from '#/bank/funds/fundRecord';
import {
  DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT,
  mutualFundSchemesConstant,
  SIP_TYPE_IDENTIFIERS,
} from '#/core/constants';
import { allowedDays } from './planDates';

/** The kinds of monthly plans: a SIP buys, an STP switches, an SWP sells. */
export type PlanKind = 'sip' | 'stp' | 'swp';

/** A fund's record. Undefined until it has loaded, or if it can't be loaded. */
export type Fund = FundDetailData | undefined;

/** The minimum number of instalments, for funds that don't set one. */
export const MIN_INSTALMENTS = 12;

/** The bank's ids for the kinds of plans. */
export const PLAN_TYPES: Record<PlanKind, number> = {
  sip: mutualFundSchemesConstant.SIP_TYPE,
  stp: mutualFundSchemesConstant.STP_SIP_TYPE,
  swp: mutualFundSchemesConstant.SWP_SIP_TYPE,
};

const monthlySettings = (fund: Fund, kind: PlanKind) =>
  (fund?.mutualFundsSystematicSettings ?? []).filter(
    ({ systematicMethodType, frequency }) =>
      systematicMethodType === PLAN_TYPES[kind] && frequency === SIP_TYPE_IDENTIFIERS.MONTHLY,
  );

/** The settings for monthly SIPs that a fund offers, sorted by the amount from which each applies. */
export const sipSettings = (fund: Fund) =>
  monthlySettings(fund, 'sip').sort((a, b) => (a.minInstallmentAmount ?? 0) - (b.minInstallmentAmount ?? 0));

/** The setting that applies to a plan. A fund may have several for SIPs, by amount. */
export function settingFor(fund: Fund, kind: PlanKind, amount = 0) {
  if (kind !== 'sip') return monthlySettings(fund, kind).at(-1);
  const settings = sipSettings(fund);
  return settings.findLast(({ minInstallmentAmount: min }) => min && min <= amount) ?? settings[0];
}

export const minInstalments = (setting: ReturnType<typeof settingFor>) =>
  setting?.minInstallmentNumber || MIN_INSTALMENTS;

/** The days of the month on which a plan can run, and how many instalments it can have. */
export function planBounds(fund: Fund, kind: PlanKind, amount?: number) {
  const setting = settingFor(fund, kind, amount);
  return {
    days: allowedDays(setting?.dates),
    minCount: minInstalments(setting),
    maxCount: setting?.maxInstallmentNumber || Number.POSITIVE_INFINITY,
  };
}

/** The number of instalments for a SIP that runs until the customer stops it. Some funds end it earlier. */
export const maxInstalments = (fund: Fund, amount: number) =>
  Math.min(DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT, planBounds(fund, 'sip', amount).maxCount);
