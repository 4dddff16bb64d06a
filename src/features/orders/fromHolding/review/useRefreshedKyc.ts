import { useEffect, useState } from 'react';
import { fetchUserDetailsByToken } from '#/core/session/session';
import { useStore } from '#/core/store';
import { kycCompleted } from '#/features/kyc/api';
import { getKycStatus } from '#/features/kyc/rules';

/** The KYC status of a customer whose KYC was still under way; undefined while nothing new is known. */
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
    // Without an answer the order goes on with what is known.
    refresh().catch(() => {});
  }, [isNeeded, userId, isInProgress]);
  return status;
}
