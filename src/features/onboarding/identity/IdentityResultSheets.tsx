import { useTranslation } from 'react-i18next';
import { DebitCardDetail } from '#/components/global/lists/DebitCardDetail';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { CustomerWarningModal } from '../CustomerWarningModal';
import { BirthdayModal } from './BirthdayModal';
import type { IdentityResult } from './identityResult';
import { PanAadhaarStatusModal } from './PanAadhaarStatusModal';
import { RegistrarSheet } from './RegistrarSheet';
import type { BirthdayGreetingType } from './rules';

/** What a customer has to read before they can continue. */
export type Notice =
  | Extract<IdentityResult, { kind: 'blocked' | 'panAadhaar' | 'registrar' | 'notAuthenticated' }>
  | { kind: 'birthday'; greeting: BirthdayGreetingType }
  | { kind: 'bankLogin' };

interface IdentityResultSheetsProps {
  notice?: Notice;
  /** Called with whether the customer continues. Most sheets only allow that. */
  onAnswer: (willProceed: boolean) => void;
}

/** Tells the customer what the bank has found out about them, one sheet after the other. */
export function IdentityResultSheets({ notice, onAnswer }: IdentityResultSheetsProps) {
  const { t } = useTranslation();
  const proceed = () => onAnswer(true);
  return (
    <>
      <CustomerWarningModal
        isVisible={notice?.kind === 'blocked'}
        errorMsg={notice?.kind === 'blocked' ? notice : undefined}
        submitBtn={proceed}
      />
      <PanAadhaarStatusModal
        isPanAadhaarLinked={notice?.kind === 'panAadhaar' ? notice.status : undefined}
        onSubmit={proceed}
      />
      <RegistrarSheet
        missing={notice?.kind === 'registrar' ? notice.missing : undefined}
        onExplore={proceed}
      />
      <BirthdayModal type={notice?.kind === 'birthday' ? notice.greeting : undefined} onProceed={proceed} />
      <DebitCardDetail isVisible={notice?.kind === 'bankLogin'} handleProceed={proceed} />
      <BottomModalWithDualButton
        isVisible={notice?.kind === 'notAuthenticated'}
        title={t('common.KERVO_retry_title')}
        description={
          (notice?.kind === 'notAuthenticated' && notice.reason) || t('common.KERVO_retry_subtitle')
        }
        leftButtonLabel={t('common.cancel')}
        onPressLeftButton={() => onAnswer(false)}
        rightButtonLabel={t('common.retry')}
        onPressRightButton={proceed}
      />
    </>
  );
}
