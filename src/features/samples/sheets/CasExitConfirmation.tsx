import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { Text } from '#/components/global/Text';

interface CasExitConfirmationProps {
  onPressYes: () => void;
  onPressNo: () => void;
}

/** Asks whether to cancel, in place of a sheet's previous content. */
export function CasExitConfirmation({ onPressYes, onPressNo }: CasExitConfirmationProps) {
  const { t } = useTranslation();
  return (
    <Box width="100%" gap={24}>
      <Text variant="text18SB" color="primaryText" textAlign="center">
        {`${t('otp_verification.are_you_sure')}\n${t('otp_verification.cancel_payment')}`}
      </Text>
      <DualHorizontalButtons
        leftButtonLabel={t('common.yes')}
        onPressLeftButton={onPressYes}
        rightButtonLabel={t('common.no')}
        onPressRightButton={onPressNo}
      />
    </Box>
  );
}
