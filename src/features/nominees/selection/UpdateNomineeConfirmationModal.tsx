import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Message } from '#/components/global/notices/Message';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { colors } from '#/components/global/theme/colors';

interface UpdateNomineeConfirmationModalProps {
  isVisible: boolean;
  onClose: () => void;
  handleUpdate: () => void;
}

/** Says that a nominee can't be selected until their details are complete. */
export function UpdateNomineeConfirmationModal({
  isVisible,
  onClose,
  handleUpdate,
}: UpdateNomineeConfirmationModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal
      isVisible={isVisible}
      alignItems="center"
      backdropColor={colors.blurBlackOpacity}
      backdropOpacity={0.5}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <Message title={t('auth.nominee_details_required')} text={t('auth.add_nominee_address_description')} />
      <Box width="100%" marginVertical="spacing24">
        <Button size="large" label={t('auth.update_nominee_details')} onPress={handleUpdate} />
      </Box>
      <ClickableText variant="text14SB" color="primaryBtn" onPress={onClose}>
        {t('auth.change_nominee')}
      </ClickableText>
    </SwipeableModal>
  );
}
