import { useState } from 'react';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useNavigationType } from '#/core/navigation';
import { presence } from '#/core/presence';
import { useStore } from '#/core/store';
import { showErrorToast, showSuccessToast } from '#/core/toasts';
import { addBGDownloadData, updateBGDownloadData } from './backgroundStatements';
import { startLongPolling } from './longPolling';
import { type Progress, requestStatement } from './mfCentral';

/** As long as a customer has to look on: three questions, and time for the last answer. */
const PATIENCE = 32 * GLOBAL_TIMEOUT;

export interface CodeStage {
  at: 'code';
  year: number;
  /** Of the request that the code confirms. */
  reference: string;
  /** Undefined: the customer has given it up. */
  answer: (progress?: Progress) => void;
}

/** What stands over the form; nothing does while the bank is asked for the first time. */
export type Stage =
  | { at: 'asking' }
  | CodeStage
  | { at: 'waiting'; year: number }
  | { at: 'longer' }
  | { at: 'error'; reason: string };

const isMaking = (year: number) => useStore.getState().bgDownloadDataCG.downloadData[year]?.isDownloading;

/** Waits until a statement is made. False when that takes too long to look on. */
const isMadeSoon = (year: number) =>
  new Promise<boolean>(resolve => {
    const end = (isMade: boolean) => {
      stopListening();
      callOff();
      resolve(isMade);
    };
    const stopListening = useStore.subscribe(() => isMaking(year) || end(true));
    const callOff = after(PATIENCE, () => end(false));
  });

/**
 * The way of a statement from MF Central, up to where it is being made. From then on the phone keeps a record of it: it
 * reaches the customer even when they leave the screen or the app, and is shown from that record.
 */
export function useStatementRequest() {
  const navigation = useNavigationType();
  const [stage, setStage] = useState<Stage>();

  const confirm = (year: number, reference: string) =>
    new Promise<Progress | undefined>(answer => setStage({ at: 'code', year, reference, answer }));

  const request = async (year: number) => {
    const isIn = presence();
    setStage({ at: 'asking' });
    let progress: Progress | undefined = await requestStatement(year);
    if (progress.step === 'code') {
      if (!navigation.isFocused()) return setStage(undefined);
      showSuccessToast('otp_authentication.otpSent');
      progress = await confirm(year, progress.reference);
    }
    // Nobody gets the statement of the customer before them.
    if (!isIn()) return;
    switch (progress?.step) {
      case 'making':
        setStage({ at: 'waiting', year });
        await addBGDownloadData(String(year), progress.reference);
        startLongPolling(String(year));
        return setStage((await isMadeSoon(year)) ? undefined : { at: 'longer' });
      case 'made':
        await addBGDownloadData(String(year));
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
