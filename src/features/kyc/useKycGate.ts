import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { RefusedError } from '#/core/errors';
import { useAsyncDialog } from '#/core/hooks/useAsyncDialog';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import {
  getRootState,
  pushOnce,
  useNavigationType,
  useOnNavigationFocus,
} from '#/core/navigation/navigation';
import type { RouteName } from '#/core/navigation/routes';
import { useSameVisitCheck } from '#/core/navigation/useSameVisitCheck';
import { refreshUser } from '#/core/session/customer';
import { getGlobalOptions } from '#/core/session/session';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { checkKycStatus, verifyKycStatus } from './api';
import { checkKYCStatusForOnboardedUser } from './rules';

/** Why a customer who may order is still asked to update their KYC. */
type Advice = 'registered' | 'modified';

interface KycGateOptions {
  /** The screen's name in analytics. */
  page: string;
  /** The message for customers whose KYC doesn't allow orders, and who can't change that here. */
  blockedText?: string;
}

/**
 * Checks before an order whether the customer's mutual-fund KYC allows it:
 *
 *     if (await gate.pass(resume)) …
 *     <KycGateSheets {...gate} />
 *
 * A customer who goes to renew their KYC doesn't pass. The form leads back to this screen, and if they may order then,
 * `resume` runs. After that, or if they choose to renew it later, this screen doesn't ask again.
 */
export function useKycGate({ page, blockedText = 'kyc.unable_to_process' }: KycGateOptions) {
  const navigation = useNavigationType();
  const sameVisitCheck = useSameVisitCheck();
  const { name, params } = useRoute();
  const { open: advice, ask } = useAsyncDialog<Advice, boolean>();
  const [isIncomplete, setIsIncomplete] = useState(false);
  const hasPassed = useRef(false);
  const afterUpdate = useRef<() => void>(undefined);

  /** Continues with a renewed KYC, or with the old one. */
  const proceed = () => {
    hasPassed.current = true;
    setIsIncomplete(false);
    afterUpdate.current?.();
  };
  const { isKycUpdateSuccess } = (params ?? {}) as { isKycUpdateSuccess?: boolean };
  useOnNavigationFocus(() => {
    if (isKycUpdateSuccess === undefined) return;
    // Cleared, so that the next visit to the screen doesn't repeat it.
    navigation.setParams({ isKycUpdateSuccess: undefined } as never);
    if (isKycUpdateSuccess) proceed();
    else setIsIncomplete(true);
  }, isKycUpdateSuccess);

  const [check, isChecking] = useAsyncLock(async (): Promise<Advice | boolean> => {
    const isSameVisit = sameVisitCheck();
    const [options, status] = await Promise.all([
      getGlobalOptions(),
      checkKycStatus({ isOnboarding: false }),
    ]);
    // If the customer has moved on, nothing opens.
    if (!isSameVisit()) return false;
    const { user } = useStore.getState();
    saveStatus(status);
    const {
      isKYCNotVerifiedForOnboardedUser: isKycOnlyRegistered,
      isNavigateToETBRedirection: isKycUnfinished,
      ...kyc
    } = checkKYCStatusForOnboardedUser(user, status, options);
    if (isKycOnlyRegistered) {
      await refreshUser();
      return isSameVisit() && (kyc.isKYCStatusRegisteredModified ? 'modified' : 'registered');
    }
    if (isKycUnfinished || kyc.isKYCStatusFailed) {
      pushOnce('auth', { screen: 'etb_redirection', params: { stepperCount: 2, isUserOnboarded: true } });
      return false;
    }
    if (kyc.isKYCStatusDone) return true;
    throw new RefusedError(blockedText);
  });

  const pass = async (resume?: () => void): Promise<boolean> => {
    if (hasPassed.current) return true;
    afterUpdate.current = resume;
    const found = await check().catch(error => {
      showErrorToast(error);
      return false;
    });
    if (typeof found !== 'string') return found === true;
    hasPassed.current = await ask(found);
    return hasPassed.current;
  };

  const [openForm, isOpeningForm] = useAsyncLock(async () => {
    const isSameVisit = sameVisitCheck();
    const kycData = await verifyKycStatus().catch(showErrorToast);
    setIsIncomplete(false);
    advice?.answer(false);
    // A customer who has left has given up the order, which would continue after the form.
    if (!kycData || !isSameVisit()) return;
    const navPath = getRootState()?.routes.at(-1)?.name as RouteName;
    const back = { navPath, navScreen: navPath === name ? '' : name, navParams: params };
    pushOnce('web_view', { isUserOnboarded: true, isKycFromTransaction: true, kycData, ...back });
  });
  const closeSheet = () => setIsIncomplete(false);

  return { page, pass, isChecking, advice, isIncomplete, isOpeningForm, openForm, proceed, closeSheet };
}

export type KycGate = ReturnType<typeof useKycGate>;

function saveStatus(kycStatus: number) {
  const { user, setUser } = useStore.getState();
  if (kycStatus < 0 || !user?.investorDetails?.kycStatus) return;
  setUser({ ...user, investorDetails: { ...user.investorDetails, kycStatus } });
}
