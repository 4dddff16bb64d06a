import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { showErrorToast } from '#/core/toasts';
import { FaceIcon } from '#/icons';
import { type BiometryType, rnBiometrics } from '#/platform/biometrics';

const ids = testIds.casUploadFlow;

const TEXTS = {
  Biometrics: ['auth.enable_biometrics', 'auth.enable_biometrics_subheader'],
  FaceID: ['auth.enable_face_id', 'auth.enable_face_id_subheader'],
  TouchID: ['auth.enable_touch_id', 'auth.enable_touch_id_subheader'],
} as const satisfies Record<BiometryType, unknown>;

interface FaceEnableModalProps {
  isShowFEModal: boolean;
  continueAction: () => void;
  onSkipPress?: () => void;
  isEnrolling?: boolean;
  showWhileLocked?: boolean;
}

/** Offers biometric sign-in. The text names this phone's sensor. */
export function FaceEnableModal({
  isShowFEModal,
  continueAction,
  onSkipPress,
  isEnrolling,
  showWhileLocked,
}: FaceEnableModalProps) {
  const { t } = useTranslation();
  const [sensor, setSensor] = useState<BiometryType>();
  useEffect(() => {
    if (!isShowFEModal) return;
    rnBiometrics
      .isSensorAvailable()
      .then(({ biometryType }) => setSensor(biometryType))
      .catch(showErrorToast);
  }, [isShowFEModal]);
  const [title, description] = sensor ? TEXTS[sensor] : [];
  return (
    <BottomModalWithDualButton
      isVisible={isShowFEModal}
      showWhileLocked={showWhileLocked}
      headerIcon={
        <Box marginBottom="spacing24" {...testID(ids.face_enable_modal_icon)}>
          <FaceIcon />
        </Box>
      }
      title={title && t(title)}
      titleKey={ids.face_enable_modal_icon_emulator}
      description={description && t(description)}
      descriptionKey={ids.face_enable_modal_icon_emulator_sub_header_text}
      rightButtonLabel={t('common.continue')}
      rightButtonKey={ids.face_enable_modal_continue_btn}
      rightButtonIsLoading={isEnrolling}
      onPressRightButton={continueAction}
      leftButtonLabel={t('common.skip')}
      leftButtonDisabled={isEnrolling}
      onPressLeftButton={() => onSkipPress?.()}
    />
  );
}
