import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { AppAnniversaryModal } from '#/features/anniversary/AppAnniversaryModal';
import { FaceEnableModal } from '#/features/onboarding/FaceEnableModal';
import { PermissionModal } from '#/features/onboarding/permissions/PermissionModal';
import { DPSCUnsecureNetworkModal } from '#/features/threats/DPSCUnsecureNetworkModal';
import { MaliciousModal } from '#/features/threats/MaliciousModal';
import type { SignInQuestion } from './completeSignIn';

interface SignInSheetsProps {
  open: { question: SignInQuestion; answer: (isYes: boolean) => void } | null;
}

/** The questions during a sign-in. The app may still be locked while they show. */
export function SignInSheets({ open }: SignInSheetsProps) {
  const { t } = useTranslation();
  const isOpen = (question: SignInQuestion) => open?.question === question;
  const yes = () => open?.answer(true);
  const no = () => open?.answer(false);

  // Once the sign-in has asked a question, the warning about harmful apps waits for a later screen.
  const [canWarn, setCanWarn] = useState(true);
  if (open && canWarn) setCanWarn(false);

  return (
    <>
      <DPSCUnsecureNetworkModal />
      <MaliciousModal canShow={canWarn} setCanShow={setCanWarn} />
      <PermissionModal />
      <LazyMount isOpen={open !== null}>
        {() => (
          <>
            <BottomModalWithDualButton
              isVisible={isOpen('deviceLimit')}
              title={t('common.deregister_device')}
              onPressRightButton={yes}
              onPressLeftButton={no}
              showWhileLocked
            />
            <BottomModalWithDualButton
              isVisible={isOpen('boundToAnother')}
              title={t('common.already_binded_device')}
              onPressRightButton={yes}
              onPressLeftButton={no}
              showWhileLocked
            />
            <FaceEnableModal
              isShowFEModal={isOpen('biometrics')}
              continueAction={yes}
              onSkipPress={no}
              showWhileLocked
            />
            <AppAnniversaryModal
              isVisible={isOpen('anniversary')}
              onPressAppAnniversaryModal={yes}
              showWhileLocked
            />
          </>
        )}
      </LazyMount>
    </>
  );
}
