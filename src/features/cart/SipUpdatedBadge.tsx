import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';

/** Marks a SIP whose day the bank has moved. */
export function SipUpdatedBadge() {
  const { t } = useTranslation();
  return (
    <Box
      alignSelf="flex-start"
      paddingHorizontal="spacing8"
      paddingVertical="spacing4"
      borderBottomLeftRadius="radius8"
      borderBottomRightRadius="radius8"
      backgroundColor="destructive_100"
      {...testID(testIds.sipCalendar.sip_updated_badge)}
    >
      <Text variant="text8SB" color="redText">
        {t('common.sip_date_updated')}
      </Text>
    </Box>
  );
}
