import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { sleep, withTimeout } from '#/core/clock';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { useToday } from '#/core/dates/useToday';
import { useAsyncDialog } from '#/core/hooks/useAsyncDialog';
import { useOnChange } from '#/core/hooks/useOnChange';
import { useNavigationType } from '#/core/navigation/navigation';
import { clearQuery } from '#/core/query/queryClient';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppUser } from '#/core/types';
import { showOtpSent } from '#/features/otp/showOtpSent';
import { type ImportCode, sendImportCode, useCodeRequest } from './importCode';
import { importNotice } from './importNotice';
import { changeKeys, claimNotice, useNoticeKeys } from './noticeKeys';
import {
  type CasRequestStatus,
  getCachedImportStatus,
  invalidateImportStatus,
  isImportInProgress,
  useCasRequestStatus,
} from './queries';
import { type CasInfoType, type ImportMode, obstacleTo } from './rules';

/** The sheets of an import. */
export type ImportSheet =
  | { kind: 'otp'; code: ImportCode }
  | {
      kind:
        | CasInfoType
        | 'verified'
        | 'importing'
        | 'takingLonger'
        | 'completed'
        | 'synced'
        | 'upToDate'
        | 'howTo';
    };

/**
 * `blocked`: the bank sends no more codes. `upload`: the customer already has a statement. Undefined: the sheet was
 * closed.
 */
export type ImportAnswer = 'verified' | 'blocked' | 'howTo' | 'upload' | undefined;

/**
 * The import of funds that the customer holds elsewhere: its status, how to start it, and its notices. All places that
 * show it share the same state. A notice is only shown once, in the place that is visible.
 */
export function useStatementImport(mode: ImportMode, isInSight = true) {
  const { t } = useTranslation();
  const navigation = useNavigationType();
  const isInFront = useIsFocused() && isInSight;
  const user = useStore(state => state.user);
  const { casRequestStatus: record, ...load } = useCasRequestStatus(user?.id, isInFront);
  const isSending = useCodeRequest(state => state.isPending);
  const { open, ask } = useAsyncDialog<ImportSheet, ImportAnswer>();
  const [isStarting, setIsStarting] = useState(false);

  const isImporting = isImportInProgress(record);
  const wasImporting = useRef(false);
  useEffect(() => {
    if (isImporting) wasImporting.current = true;
    else if (wasImporting.current && isInFront) {
      wasImporting.current = false;
      // Invalidates everything, since the new holdings affect all screens.
      clearQuery();
    }
  }, [isImporting, isInFront]);

  const { handlePageLoadEvent } = useHandleAdobeEvents(analyticsKeys.pages.CAS_Generation);
  useOnChange(isInFront, () => {
    if (!isInFront) return;
    const { currentChannel, setCurrentChannel } = useStore.getState();
    // A customer who comes directly from the sign-in has no analytics channel yet.
    if (!currentChannel) setCurrentChannel(analyticsKeys.channel.More);
    handlePageLoadEvent();
  });

  const { notice, isReady } = useNotice(user?.id, record);
  const canShowNotice = isInFront && !open && !isStarting;
  useOnChange(canShowNotice ? notice : undefined, () => {
    // A banner shows the end of the import by itself, until it is pressed.
    if (!user || !notice || !canShowNotice || (mode === 'banner' && notice === 'completed')) return;
    if (!claimNotice(user.id, notice)) return;
    if (notice === 'failed') ask({ kind: 'failed' });
    else ask({ kind: mode === 'sync' ? 'synced' : 'completed' });
  });

  const confirm = async (customer: AppUser): Promise<ImportAnswer> => {
    try {
      const code = await sendImportCode(customer, t('cas.otp_will_sent_to'));
      if (!navigation.isFocused()) return undefined;
      showOtpSent();
      return await ask({ kind: 'otp', code });
    } catch (error) {
      showErrorToast(error);
    }
  };
  const showObstacle = async (customer: AppUser) => {
    const status = getCachedImportStatus(customer.id);
    const kind = status && obstacleTo(status, mode);
    if (kind) await ask({ kind });
    return Boolean(kind);
  };
  const runImport = async (customer: AppUser): Promise<ImportAnswer> => {
    if (await showObstacle(customer)) return;
    const answer = await confirm(customer);
    if (answer === 'blocked') await showObstacle(customer);
    if (answer === 'howTo' && mode === 'route') return ask({ kind: 'howTo' });
    if (answer !== 'verified') return;

    await sleep(1000);
    if (!navigation.isFocused()) return;
    await ask({ kind: mode === 'route' ? 'verified' : 'importing' });
    if (mode !== 'sync') return;
    await withTimeout(invalidateImportStatus(customer.id));
    if (isImportInProgress(getCachedImportStatus(customer.id)) && navigation.isFocused())
      await ask({ kind: 'takingLonger' });
  };
  const start = async () => {
    if (!user || isStarting || useCodeRequest.getState().isPending) return;
    if (!record) return void load.tryAgain();
    setIsStarting(true);
    const answer = await runImport(user);
    setIsStarting(false);
    return answer;
  };
  return { record, load, open, notice, isReady, isImporting, isSending, start };
}

/** The notice that the customer still has to see. It is shown in the first place that they open. */
function useNotice(userId?: number, record?: CasRequestStatus) {
  const keys = useNoticeKeys(userId);
  const today = formatDateWithCustomFormat(useToday(), dateFormats.YYYYMMDD);
  const { notice, changes } = record && keys ? importNotice(record, keys, today) : { changes: {} };
  useEffect(() => {
    if (userId !== undefined && Object.keys(changes).length > 0) changeKeys(userId, changes);
  });
  return { notice, isReady: Boolean(record && keys) };
}
