import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { globalTimeDelay } from '#/components/global/globalTimeDelay';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { ModalCloseIcon } from '#/components/global/sheets/ModalCloseIcon';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { getScreenWidth, scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { downloadNomineeFormStatus, mfCentralLink } from '#/core/constants';
import { SignatureInstructionIcon } from '#/icons';
import { openUrl } from '#/platform/urls';
import type { NomineeFormStatus } from './UpdateNomineeDownloadModal';

const ids = testIds.updateNomineeKey;

interface UpdateNomineeRedirectModalProps {
  isModalVisible: boolean;
  onClose: () => void;
  onPressContinue: (status: NomineeFormStatus) => void;
}

/** The two ways to change a nominee: a partner's page for existing holdings, and a form for future ones. */
export function UpdateNomineeRedirectModal({
  isModalVisible,
  onClose,
  onPressContinue,
}: UpdateNomineeRedirectModalProps) {
  const { t } = useTranslation();
  const closeAndContinue = (status: NomineeFormStatus) => {
    onClose();
    globalTimeDelay(() => onPressContinue(status));
  };
  const openPartner = async () => {
    if (await openUrl(mfCentralLink)) onClose();
    else closeAndContinue(downloadNomineeFormStatus.DOWNLOAD_IN_FAILED);
  };
  return (
    <BottomModalWithDualButton
      isVisible={isModalVisible}
      onClose={onClose}
      headerIcon={
        <Box alignItems="center" width={getScreenWidth(100) - 2 * spacing.spacing20}>
          <Box alignSelf="flex-end" {...testID(ids.updateNominee_close_icon)}>
            <ModalCloseIcon onCloseIconPress={onClose} />
          </Box>
          <SignatureInstructionIcon {...testID(ids.updateNominee_popup_icon)} />
        </Box>
      }
      title={t('updateNominee.update_your_nominee_details')}
      titleKey={ids.updateNominee_title}
      titleStyle={{ marginTop: scale(20) }}
      body={
        <ContinousTextWithBoldAndLink
          isSingleLineForBoxView={false}
          textString={t('updateNominee.existing_and_future_investments_instructions')}
        />
      }
      isVerticalButton
      rightButtonLabel={t('common.continue')}
      rightButtonKey={ids.updateNominee_continue_btn}
      onPressRightButton={openPartner}
      leftButtonLabel={t('updateNominee.update_nominee_btn')}
      leftButtonKey={ids.updateNominee_for_future_folios}
      onPressLeftButton={() => closeAndContinue(downloadNomineeFormStatus.DOWNLOAD_IN_PROGRESS)}
    />
  );
}
