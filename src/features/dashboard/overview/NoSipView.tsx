import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Animation } from '#/components/global/pictures/Animation';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { cardStyles } from './cardStyles';

/** The empty state for customers without a SIP, with a button to start one. */
export function NoSipView({ handleStartSIP }: { handleStartSIP: () => void }) {
  const { t } = useTranslation();
  return (
    <Box style={[cardStyles.card, cardStyles.row, styles.card]}>
      <Box flex={1} alignItems="flex-start">
        <Text
          variant="text16Bold"
          color="violet_900"
          {...testID(testIds.dashboardFlow.dashboard_flow_no_sip_data_card_sip_investment)}
        >
          {t('dashboard.sip_title')}
        </Text>
        <Text variant="text12" color="infoText" marginTop="spacing6" marginBottom="spacing14">
          {t('dashboard.sip_investment')}
        </Text>
        <Button size="medium" label={t('dashboard.sip_start')} onPress={handleStartSIP} />
      </Box>
      <Animation name="startYourSip" size={scale(120)} />
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { borderColor: colors.lightTertiaryViolet, backgroundColor: colors.lightTertiaryViolet },
});
