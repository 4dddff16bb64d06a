import { useEffect, useState } from 'react';
import { fetchUserDetailsByToken } from '#/core/session/session';
import { useStore } from '#/core/store';
import { kycCompleted } from '#/features/kyc/api';
import { getKycStatus } from '#/features/kyc/rules';

/** The current KYC status, for customers whose KYC was in progress. Undefined as long as it hasn't changed. */
export function useRefreshedKyc(isNeeded: boolean) {
  const userId = useStore(state => state.user?.id);
  const isInProgress = useStore(
    state =>
      getKycStatus(state.user?.investorDetails?.kycStatus, state.globalOptionData).isKYCStatusInProgress,
  );
  const [status, setStatus] = useState<number>();
  useEffect(() => {
    if (!isNeeded || !userId || !isInProgress) return;
    const refresh = async () => {
      if (!(await kycCompleted(userId))) return;
      const { investorDetails } = await fetchUserDetailsByToken();
      setStatus(investorDetails?.kycStatus);
    };
    // If this fails, the order uses the known status.
    refresh().catch(() => {});
  }, [isNeeded, userId, isInProgress]);
  return status;
}
