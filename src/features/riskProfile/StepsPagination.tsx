import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import FontIcon from '#/components/global/pictures/FontIcon';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

const ids = testIds.riskProfileFlow.risk_profile_evaluation;

interface StepsPaginationProps {
  position: number;
  hasNext: boolean;
  /** The current step isn't complete, so the customer can't move on. */
  isIncomplete: boolean;
  isProcessing: boolean;
  finishButtonLabel: string;
  finishButtonKey: string;
  onPrev: () => void;
  onNext: () => void;
  onFinish: () => void;
}

/** Arrows to the previous and the next step. The last step has a button instead. */
export function StepsPagination({
  position,
  hasNext,
  isIncomplete,
  isProcessing,
  finishButtonLabel,
  finishButtonKey,
  onPrev,
  onNext,
  onFinish,
}: StepsPaginationProps) {
  const { t } = useTranslation();
  return (
    <Box style={styles.row}>
      {position > 0 && (
        <Arrow
          icon="angle-left"
          name={t('otp_authentication.go_back')}
          disabled={isProcessing}
          onPress={onPrev}
          arrowKey={ids.risk_profile_evaluation_prev + position}
        />
      )}
      {hasNext ? (
        <Box flex={1} alignItems="flex-end">
          <Arrow
            icon="angle-right"
            name={t('common.next')}
            disabled={isIncomplete}
            onPress={onNext}
            arrowKey={ids.risk_profile_evaluation_next + position}
          />
        </Box>
      ) : (
        <Button
          label={finishButtonLabel}
          buttonKey={finishButtonKey}
          disabled={isIncomplete}
          isLoading={isProcessing}
          onPress={onFinish}
          style={styles.finish}
        />
      )}
    </Box>
  );
}

interface ArrowProps {
  icon: 'angle-left' | 'angle-right';
  name: string;
  disabled: boolean;
  onPress: () => void;
  arrowKey: string;
}

const Arrow = ({ icon, name, disabled, onPress, arrowKey }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={name}
    disabled={disabled}
    onPress={onPress}
    style={[styles.arrow, disabled && styles.disabled]}
    {...testID(arrowKey)}
  >
    <FontIcon name={icon} type="regular" size={scale(24)} color={colors.whiteText} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing16 },
  arrow: {
    width: scale(50),
    height: scale(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.primaryColor,
  },
  disabled: { opacity: 0.5 },
  finish: { flex: 1 },
});
