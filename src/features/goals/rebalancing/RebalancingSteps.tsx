import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale, scaleByWidth } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { shorthandFormatter } from '#/core/money/money';
import type { RebalancingType } from './rebalancingType';

interface RebalancingStepsProps {
  type: RebalancingType;
  /** How much of its target the goal is expected to reach, in per cent. */
  reach: number;
}

/** The steps that a goal needs: one or two. */
export function RebalancingSteps({ type, reach }: RebalancingStepsProps) {
  const { t } = useTranslation();
  const invest = {
    title: t('goal.additional_investment'),
    text: t('goal.current_investment_reach', { percentReach: shorthandFormatter(reach) }),
  };
  const align = { title: t('goal.align_your_portfolio'), text: t('goal.align_portfolio_desc') };
  const steps = [[], [invest], [align], [invest, align]][type];
  const isList = steps.length > 1;
  return (
    <Box style={!isList && styles.card}>
      {steps.map(({ title, text }, index) => (
        <Box key={title} flexDirection="row" gap={spacing.spacing12}>
          {isList && (
            <Box alignItems="center">
              <Box style={styles.number}>
                <Text variant="text14SB" color="primaryColor">
                  {index + 1}
                </Text>
              </Box>
              {index < steps.length - 1 && <Box style={styles.line} />}
            </Box>
          )}
          <Box flex={1} gap={spacing.spacing4} paddingBottom={isList ? 'spacing20' : undefined}>
            <Text variant="text16SB" color="primaryText">
              {title}
            </Text>
            <Text variant="text14" color="greyText">
              {text}
            </Text>
          </Box>
        </Box>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, minHeight: scale(60), padding: spacing.spacing16 },
  number: {
    width: scaleByWidth(28),
    height: scaleByWidth(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.primaryColor,
    borderRadius: scaleByWidth(14),
  },
  line: { flex: 1, width: 1, backgroundColor: colors.cardBorderColor },
});
