import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';

const ids = testIds.casUploadFlow;

interface BetaTestOngoingModalProps {
  isModalVisible: boolean;
  onCloseBetaTestModal: () => void;
  mobileNumber: string;
}

/** Tells people on the waiting list that they have to wait longer. */
export function BetaTestOngoingModal({
  isModalVisible,
  onCloseBetaTestModal,
  mobileNumber,
}: BetaTestOngoingModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal
      isVisible={isModalVisible}
      onBackdropPress={onCloseBetaTestModal}
      onSwipeComplete={onCloseBetaTestModal}
    >
      <Text variant="text18Bold" color="primaryText" {...testID(ids.beta_testing_modal_title)}>
        {mobileNumber}, {t('beta_testing.you_are_in_the_quennory')}
      </Text>
      <Box marginTop="spacing12" marginBottom="spacing24">
        <Text variant="text14" color="greyText" {...testID(ids.beta_testing_modal_msg)}>
          {t('beta_testing.beta_testing_msg')}
        </Text>
      </Box>
      <Button
        size="large"
        label={t('common.okay')}
        onPress={onCloseBetaTestModal}
        buttonKey={ids.beta_testing_modal_btn_okay}
      />
    </SwipeableModal>
  );
}
