import { useState } from 'react';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useNavigationType } from '#/core/navigation/navigation';
import { sameUserCheck } from '#/core/session/sameUserCheck';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { showOtpSent } from '#/features/otp/showOtpSent';
import { addBGDownloadData, updateBGDownloadData } from '../backgroundStatements';
import { startLongPolling } from '../longPolling';
import { type Progress, requestStatement } from './mfCentral';

/** How long the customer has to wait at the form: three polls, and time for the last answer. */
const TIMEOUT = 32 * GLOBAL_TIMEOUT;

export interface CodeStage {
  at: 'code';
  year: number;
  /** The request that the code confirms. */
  reference: string;
  /** Called without a value when the customer cancels. */
  answer: (progress?: Progress) => void;
}

/** What covers the form. Undefined while there is nothing to show. */
export type Stage =
  | { at: 'requesting' }
  | CodeStage
  | { at: 'waiting'; year: number }
  | { at: 'longer' }
  | { at: 'error'; reason: string };

const isBeingCreated = (year: number) =>
  useStore.getState().bgDownloadDataCG.downloadData[year]?.isDownloading;

/** Waits until a statement is ready. False if that takes too long. */
const waitForStatement = (year: number) =>
  new Promise<boolean>(resolve => {
    const end = (isFinished: boolean) => {
      stopListening();
      cancel();
      resolve(isFinished);
    };
    const stopListening = useStore.subscribe(() => isBeingCreated(year) || end(true));
    const cancel = after(TIMEOUT, () => end(false));
  });

/**
 * Requests a statement from MF Central, up to the point where it is being created. From then on it is polled in the
 * background, so the customer gets it even if they leave the screen or the app.
 */
export function useStatementRequest() {
  const navigation = useNavigationType();
  const [stage, setStage] = useState<Stage>();

  const confirm = (year: number, reference: string) =>
    new Promise<Progress | undefined>(answer => setStage({ at: 'code', year, reference, answer }));

  const request = async (year: number) => {
    const isSameUser = sameUserCheck();
    setStage({ at: 'requesting' });
    let progress: Progress | undefined = await requestStatement(year);
    if (progress.step === 'code') {
      if (!navigation.isFocused()) return setStage(undefined);
      showOtpSent();
      progress = await confirm(year, progress.reference);
    }
    // The next customer must not get this one's statement.
    if (!isSameUser()) return;
    switch (progress?.step) {
      case 'inProgress':
        setStage({ at: 'waiting', year });
        await addBGDownloadData(String(year), progress.reference);
        startLongPolling(String(year));
        return setStage((await waitForStatement(year)) ? undefined : { at: 'longer' });
      case 'finished':
        await addBGDownloadData(String(year), progress.reference);
        await updateBGDownloadData(String(year), progress.outcome);
        break;
      case 'refused':
        showErrorToast('reports.report_error');
        break;
      case 'failed':
        return setStage({ at: 'error', reason: progress.reason });
    }
    setStage(undefined);
  };
  return { stage, request, close: () => setStage(undefined) };
}
