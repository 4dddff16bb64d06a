import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { VeltraLogoIcon } from '#/icons';
import { DematSecurityCard } from '../DematSecurityCard';

const ids = testIds.dematHolding;

/** What the bank's broking arm offers, below the demat accounts. */
export function VeltraSecurity() {
  const { t } = useTranslation();
  const { pages, channel } = analyticsKeys;
  const { handleClickEvent } = useHandleAdobeEvents(pages.Holdings_Demat, channel.More);
  return (
    <LinearGradient
      colors={['#FFF5F5', '#FFE3E3']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.section}
    >
      <Box style={styles.heading}>
        <VeltraLogoIcon width={scale(28)} height={scale(28)} />
        <Text accessibilityRole="header" variant="text18SB" color="casText">
          {t('common.veltra_securities')}
        </Text>
      </Box>
      <DematSecurityCard
        iconKey={ids.demat_security_icon}
        titleKey={ids.demat_security_title}
        descKey={ids.demat_security_desc}
        sendBtnEventonCardPress={handleClickEvent}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing16, paddingVertical: spacing.spacing24 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    paddingHorizontal: spacing.pageSpacing,
  },
});
