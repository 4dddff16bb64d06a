import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { Button } from '#/components/global/buttons/Button';
import { CornerWaves } from '#/components/global/pictures/CornerWaves';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { RiskProfileIcon } from '#/icons';

/** Explains the purpose of a risk profile to customers without one. */
export function SetProfileBanner({ onBack, onNext }: { onBack: () => void; onNext: () => void }) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(analyticsKeys.pages.Investment_Profile);
  return (
    <LinearGradient
      colors={[colors.blueGradientStart, colors.blueGradientEnd]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.panel}
    >
      <CornerWaves />
      <PageNavBar background="transparent" onBackPress={onBack} />
      <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal="spacing30">
        <RiskProfileIcon width={scale(175)} height={scale(162)} />
        <Text
          accessibilityRole="header"
          variant="text24B"
          color="blueHoldingTypeColor"
          textAlign="center"
          marginTop="spacing30"
        >
          {t('risk_profile.select_your_risk_profile.title')}
        </Text>
        <Text variant="text14" color="blueHoldingTypeColor" textAlign="center" marginTop="spacing15">
          {t('risk_profile.what_is_risk_profile.description')}
        </Text>
      </Box>
      <Button
        label={t('common.next')}
        addBottomSpacing
        onPress={() => {
          handleClickEvent(analyticsKeys.cta.Next);
          onNext();
        }}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1 } });
