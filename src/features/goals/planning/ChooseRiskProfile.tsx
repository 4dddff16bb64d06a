import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import FontIcon from '#/components/global/FontIcon';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { RiskProfile } from '#/icons';

interface ChooseRiskProfileProps {
  isVisible: boolean;
  goToRiskProfile: () => void;
  skipNow: () => void;
}

/** Without a profile no funds can be proposed. The sheet stays until the customer decides. */
export function ChooseRiskProfile({ isVisible, goToRiskProfile, skipNow }: ChooseRiskProfileProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} alignItems="center">
      <Box style={styles.close}>
        <FontIcon
          name="times"
          type="light"
          size={scale(20)}
          color={colors.primaryText}
          accessibilityLabel={t('common.close')}
          onPress={skipNow}
        />
      </Box>
      <RiskProfile />
      <Text variant="text16M" color="primaryText" textAlign="center" marginVertical="spacing24">
        {t('home.risk_profile_content')}
      </Text>
      <Button
        size="large"
        label={t('common.set_risk_profile')}
        onPress={goToRiskProfile}
        style={styles.button}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginBottom: spacing.spacing12 },
  button: { width: '100%' },
});
