import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Animation } from '#/components/global/pictures/Animation';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';

/** Replaces the field for the code after too many wrong ones. */
export function TooManyAttempts() {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={scale(12)}
      marginTop="spacing20"
      padding="spacing12"
      backgroundColor="errorBackground"
      borderRadius="radius8"
    >
      <Animation name="clockTimer" size={scale(48)} />
      <Box flex={1}>
        <Text variant="text14SB" color="error">
          {t('purchase_otp.otp_verification_failed')}
        </Text>
        <Text variant="text12" color="primaryText">
          {t('purchase_otp.to_many_failed_attempts')}
        </Text>
      </Box>
    </Box>
  );
}
