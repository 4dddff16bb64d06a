import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import { useBankChange } from '#/core/hooks/useBankCall';
import { systemCodeOf } from '#/core/http/outcome';
import { navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { processEmail, requestCasDocument } from '../api';
import { onImportStarted } from '../noticeKeys';
import { invalidateImportStatus } from '../queries';
import { CasUploadModal } from './CasUploadModal';
import { SubmitCheckModal } from './SubmitCheckModal';
import { SubmitRequestModal } from './SubmitRequestModal';
import { type UserInfo, UserInfoWizard } from './UserInfoWizard';

/** The `systemcode` for a second request at the same time. */
const ALREADY_REQUESTED = 1056;

interface ManualImportProps {
  /** The customer forwards a statement from their e-mail, or uploads one. */
  method: 'email' | 'upload';
  onClose: () => void;
}

/**
 * Imports a statement without MF Central: for customers who already have one, and for times when MF Central is
 * unavailable for long.
 */
export function ManualImport({ method, onClose }: ManualImportProps) {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const knownPan = method === 'upload' ? user?.investorDetails?.panCardNumber : undefined;
  const [info, setInfo] = useState<UserInfo | undefined>(knownPan ? { email: '', pan: knownPan } : undefined);
  const [requests, setRequests] = useState(0);
  const [step, setStep] = useState<'requested' | 'forwarded' | 'upload' | undefined>(
    knownPan ? 'upload' : undefined,
  );

  const checkStatus = (error: unknown) => {
    if (user && systemCodeOf(error) === ALREADY_REQUESTED) invalidateImportStatus(user.id);
    throw error;
  };
  const [requestStatement] = useBankChange(async (userInfo: UserInfo) => {
    if (!user) return;
    await requestCasDocument(user.id, userInfo.email, userInfo.pan).catch(checkStatus);
    setInfo(userInfo);
    setRequests(requests + 1);
    setStep('requested');
  });
  const [checkMailbox] = useBankChange(async () => {
    if (!user) return;
    await processEmail(user.id).catch(checkStatus);
    await onImportStarted(user.id);
    setStep('forwarded');
  });
  if (!user) return null;

  const finish = () => navigate('landing', { screen: 'dashboard' });

  const submitInfo = (userInfo: UserInfo) => {
    if (method === 'email') return requestStatement(userInfo);
    setInfo(userInfo);
    setStep('upload');
  };
  if (!info) return <UserInfoWizard onCancel={onClose} onFinish={submitInfo} />;
  return (
    <ScreenFrame header={<PageHeader title={t('cas.cas_header')} onBackPress={onClose} />}>
      <Text variant="text14" color="primaryText" marginBottom="spacing20">
        {t('cas.cas_description')}
      </Text>
      {method === 'upload' && <Button label={t('cas.upload_your_cas')} onPress={() => setStep('upload')} />}
      <SubmitRequestModal
        // The key starts a new confirmation for each request.
        key={requests}
        isVisible={step === 'requested'}
        onClose={onClose}
        onForwardingDone={checkMailbox}
        onRegenerate={() => requestStatement(info)}
      />
      <SubmitCheckModal isVisible={step === 'forwarded'} onClose={onClose} onFinish={finish} />
      <CasUploadModal
        isVisible={step === 'upload'}
        pan={info.pan}
        onClose={() => setStep(undefined)}
        onFinish={finish}
      />
    </ScreenFrame>
  );
}
