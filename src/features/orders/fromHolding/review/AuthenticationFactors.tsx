import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { emailMaskFormat, phoneNoMask } from '#/components/global/text/masks';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';

interface AuthenticationFactorsProps {
  mobileNumber?: string;
  email?: string;
  onPress: () => void;
}

/** Shows where the OTP will be sent. The customer can reload that if it has changed. */
export function AuthenticationFactors({ mobileNumber, email, onPress }: AuthenticationFactorsProps) {
  const { t } = useTranslation();
  return (
    <Box backgroundColor="balanceBlueBox" borderRadius="radius8" padding="spacing16">
      <Text variant="text12" color="primaryText">
        {t('common.auth_factor_msg', {
          mobileNumber: phoneNoMask(mobileNumber || HYPHEN_PLACEHOLDER),
          email: emailMaskFormat(email || HYPHEN_PLACEHOLDER),
        })}{' '}
        <Text variant="text12SB" color="primaryBtn" onPress={onPress}>
          {t('common.different_common')}
        </Text>
      </Text>
    </Box>
  );
}
