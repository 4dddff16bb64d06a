import { KYCTransactionMsgModal } from './KYCTransactionMsgModal';
import { KYCUpdateRequireModal } from './KYCUpdateRequireModal';
import type { KycGate } from './useKycGate';

type KycGateSheetsProps = Pick<
  KycGate,
  'page' | 'advice' | 'isIncomplete' | 'isOpeningForm' | 'openForm' | 'proceed' | 'closeSheet'
> & {
  /** The analytics page of the sheet about an unfinished update. */
  messagePage?: string;
};

/** The sheets that `useKycGate` needs. */
export function KycGateSheets({
  page,
  messagePage = page,
  advice,
  isIncomplete,
  isOpeningForm,
  openForm,
  proceed,
  closeSheet,
}: KycGateSheetsProps) {
  const isModified = advice?.question === 'modified';
  const busy = {
    rightButtonIsLoading: isOpeningForm,
    rightButtonDisabled: isOpeningForm,
    leftButtonDisabled: isOpeningForm,
  };
  return (
    <>
      <KYCUpdateRequireModal
        {...busy}
        visible={advice !== null}
        isKycRegMod={isModified}
        skipButtonLabel={isModified ? 'common.cancel' : undefined}
        trackingPageName={page}
        kycRightButtonClick={isModified ? () => advice.answer(true) : openForm}
        // "Do it Later" continues with the order, "Cancel" doesn't.
        kycLeftButtonClick={() => advice?.answer(!isModified)}
      />
      <KYCTransactionMsgModal
        {...busy}
        visible={isIncomplete}
        isHeaderIconVisible
        showWarningMsg
        title="kyc_transaction_msg_modal.mf_kyc_incomplete"
        descriptionMsg="kyc_transaction_msg_modal.mf_kyc_failed_description"
        trackingPageName={messagePage}
        onTopBtnPress={proceed}
        onBottomBtnPress={closeSheet}
        onRetryMfText={openForm}
      />
    </>
  );
}
