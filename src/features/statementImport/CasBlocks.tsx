import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { CasFileIcon, CloudClockIcon } from '#/icons';

const ids = testIds.casUploadFlow;

interface GenerateCasBlockProps {
  disabled?: boolean;
  onPress: () => void;
}

/** Offers to import holdings from elsewhere. */
export function GenerateCasBlock({ disabled = false, onPress }: GenerateCasBlockProps) {
  const { t } = useTranslation();
  return (
    <LinearGradient colors={[colors.baldGreen, colors.chartDotGreen]} {...DIAGONAL} style={styles.block}>
      <Waves color={colors.chartDotGreen} />
      <CasFileIcon />
      <Text variant="text24B" color="whiteText" {...testID(ids.cas_upload_lading_screen)}>
        {t('cas.external_investments')}
      </Text>
      <Text variant="text14" color="whiteText" {...testID(ids.cas_upload_lading_screen_desc)}>
        {t('cas.import_external_investments_desc')}
      </Text>
      <Button
        size="large"
        label={t('cas.import_external_investments')}
        disabled={disabled}
        onPress={onPress}
        buttonKey={ids.cas_upload_lading_screen_btn_generate}
      />
    </LinearGradient>
  );
}

/** Says that the import is in progress. */
export function CasInProcessBlock() {
  const { t } = useTranslation();
  return (
    <LinearGradient
      colors={[colors.gradientEndOrange, colors.mPinTitleText]}
      {...DIAGONAL}
      style={styles.block}
      {...testID(ids.cas_in_process_lading_screen_btn_generate)}
    >
      <Waves color={colors.starYellow} />
      <CloudClockIcon />
      <Box style={styles.chip}>
        <Text variant="text12SB" color="disclaimerText">
          {t('common.in_process')}
        </Text>
      </Box>
      <Text variant="text24B" color="disclaimerText">
        {t('cas.cas_in_process_description')}
      </Text>
    </LinearGradient>
  );
}

const Waves = ({ color }: { color: string }) => (
  <Svg
    width={scale(120)}
    height="100%"
    viewBox="0 0 120 240"
    preserveAspectRatio="xMaxYMid slice"
    style={styles.waves}
  >
    <Path
      fill="none"
      stroke={color}
      strokeWidth={1.5}
      d="M120 10C40 40 90 110 60 150s20 70 60 80M120 35C65 60 105 115 80 150s10 50 40 60M120 60c-30 20 0 60-15 90s0 35 15 40"
    />
  </Svg>
);

const DIAGONAL = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

const styles = StyleSheet.create({
  block: {
    gap: spacing.spacing12,
    padding: spacing.spacing20,
    borderRadius: borderRadii.cardBorderRadius,
    overflow: 'hidden',
  },
  waves: { position: 'absolute', top: 0, bottom: 0, right: 0 },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing4,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.disclaimerBg,
  },
});
