import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { emailMaskFormat } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { useStore } from '#/core/store';
import type { Delivery } from './requestReport';

const ids = testIds.reportsFlow.SuccessfullModal;

interface SuccessfulModalProps {
  isVisible: boolean;
  delivery: Delivery;
  onPress: () => void;
  onClose: () => void;
}

/** Says that a report has been sent, or saved. */
export function SuccessfulModal({ isVisible, delivery, onPress, onClose }: SuccessfulModalProps) {
  const { t } = useTranslation();
  const email = useStore(state => state.user?.email);
  const isMailed = delivery === 'email';
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      headerIcon={
        <Box marginBottom="spacing16">
          <FontIcon name="check-circle" type="solid" size={scale(68)} color={colors.checkGreen} />
        </Box>
      }
      title={t(isMailed ? 'reports.successfull_model_mail' : 'reports.successfull_model_download')}
      titleKey={ids.model_title}
      description={isMailed && emailMaskFormat(email)}
      descriptionKey={ids.model_email}
      buttonKey={ids.model_btn}
      onPress={onPress}
      onClose={onClose}
    />
  );
}
