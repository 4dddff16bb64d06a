import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { LiveRegion } from '#/components/LiveRegion';
import type { RiskProfile } from '#/core/types';
import { SvgText, TickVerified } from '#/icons';

interface ExpectedRiskProps {
  /** Undefined if the answers so far are between two profiles. */
  selectedProfile?: RiskProfile;
  profiles: RiskProfile[];
}

/** The likely result, judging by the answers so far. */
export function ExpectedRisk({ selectedProfile, profiles }: ExpectedRiskProps) {
  const { t } = useTranslation();
  return (
    <LiveRegion announcement={selectedProfile?.name} style={styles.box}>
      {selectedProfile?.svg && <SvgText xml={selectedProfile.svg} width={scale(80)} height={scale(80)} />}
      <Box flex={1} gap={spacing.spacing4}>
        <Text
          variant="text12"
          color="greyText"
          {...testID(testIds.riskProfileFlow.risk_profile_evaluation.expected_risk_profile_risk_slider)}
        >
          {t('risk_profile.expected_investment_profile')}
        </Text>
        <Text variant="text16SB" color="primaryText" {...testID(`${selectedProfile?.name ?? ''}evaluation`)}>
          {selectedProfile?.name}
        </Text>
        {profiles.length > 0 && (
          <Box style={styles.track}>
            <Box style={[styles.line, { width: SLOT * (profiles.length - 1) }]} />
            {profiles.map(({ id }) => (
              <Box key={id} style={styles.slot}>
                {id === selectedProfile?.id ? (
                  <TickVerified tickBgColor={colors.successTextColor} />
                ) : (
                  <Box style={styles.dot} />
                )}
              </Box>
            ))}
          </Box>
        )}
      </Box>
    </LiveRegion>
  );
}

const SLOT = scale(20);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    marginTop: spacing.spacing20,
    padding: spacing.spacing16,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.lightTertiaryPrimary,
  },
  track: { flexDirection: 'row', alignItems: 'center', height: SLOT },
  line: { position: 'absolute', left: SLOT / 2, height: 1, backgroundColor: colors.grayBorder },
  slot: { width: SLOT, alignItems: 'center' },
  dot: {
    width: scale(10),
    height: scale(10),
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: scale(5),
    backgroundColor: colors.whiteText,
  },
});
