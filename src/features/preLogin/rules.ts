import type { MissingStep } from '#/bank/guest/types';
import type { Folio } from '#/bank/portfolio/folios';
import type { AppUser, GlobalOptions, RiskProfile } from '#/core/types';
import { getKycStatus } from '#/features/kyc/rules';

// The bank's own table of these codes may not have loaded yet.
const KYC_REGISTERED = 2;
const KYC_DONE = 3;
const FATCA_DONE = 3;

/**
 * The next step that a customer has to complete before they can order funds. Either record may be out of date, the
 * bank's or the phone's, so both are checked.
 */
export function missingStep(
  stored: AppUser | null,
  fresh: AppUser,
  savedRiskProfile: RiskProfile | null,
  options: GlobalOptions | null,
): MissingStep | undefined {
  const records = [stored?.investorDetails, fresh.investorDetails];
  const isKycRegistered = records.some(
    record =>
      [KYC_REGISTERED, KYC_DONE].includes(record?.kycStatus ?? 0) ||
      getKycStatus(record?.kycStatus, options).isKYCStatusRegisteredModified,
  );
  const isFatcaDone = records.some(record => record?.fatcaRegistrationStatus === FATCA_DONE);
  if (!isKycRegistered || !isFatcaDone) {
    return stored?.investorDetails?.kycStatus === KYC_DONE ? 'professionalDetails' : 'kyc';
  }
  const hasRiskProfile = savedRiskProfile?.id || fresh.primaryAccounts?.at(-1)?.riskProfileId;
  return hasRiskProfile ? undefined : 'riskProfile';
}

/** The folio for a resumed order: the last one. Null opens a new one. */
export const serviceProviderNum = (folios: Folio[]) =>
  folios.findLast(({ existingInvestment }) => existingInvestment === 0 || existingInvestment === 1)
    ?.serviceProviderAccountId ?? null;
