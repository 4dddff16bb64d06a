import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { DematSecurityCard } from '#/features/demat/DematSecurityCard';
import { VeltraLogoIcon } from '#/icons';
import { RedBg } from './art/backdrops';
import { SectionWithBackdrop } from './SectionWithBackdrop';

const ids = testIds.homeScreen;

/** The services of the bank's broking arm. */
export function BrokingSection(props: { sendBtnEventonCardPress: (cta: string) => void }) {
  const { t } = useTranslation();
  return (
    <SectionWithBackdrop Backdrop={RedBg} firstHeight={scale(340)} style={styles.section}>
      <Box style={styles.heading} {...testID(ids.home_securities_title)}>
        <VeltraLogoIcon width={scale(28)} height={scale(28)} />
        <Text accessibilityRole="header" variant="text20B" color="casText">
          {t('common.veltra_securities')}
        </Text>
      </Box>
      <DematSecurityCard
        iconKey={ids.home_securities_card_icon}
        titleKey={ids.home_securities_card_title}
        descKey={ids.home_securities_card_desc}
        {...props}
      />
    </SectionWithBackdrop>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: scale(24), gap: scale(18) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    paddingHorizontal: spacing.pageSpacing,
  },
});
