import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';

const ids = testIds.casUploadFlow;

/** "View your holdings in Dashboard", with a link on the last word. */
export function ViewHoldings({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={scale(4)}>
      <Text variant="text14" color="infoText" {...testID(ids.cas_upload_lading_screen_view_holding)}>
        {t('otp_verification.view_holding')}
      </Text>
      <ClickableText
        variant="text14SB"
        color="primaryColor"
        onPress={onPress}
        testIdkey={ids.cas_upload_lading_screen_view_on_dashboard_btn}
      >
        {t('cas.dashboard')}
      </ClickableText>
    </Box>
  );
}
