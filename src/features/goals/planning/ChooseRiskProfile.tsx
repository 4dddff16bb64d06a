import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/global/buttons/Button';
import { ModalCloseIcon } from '#/components/global/sheets/ModalCloseIcon';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { RiskProfile } from '#/icons';

interface ChooseRiskProfileProps {
  isVisible: boolean;
  goToRiskProfile: () => void;
  skipNow: () => void;
}

/** Asks for a risk profile: without one, no funds can be proposed. Only its buttons close the sheet. */
export function ChooseRiskProfile({ isVisible, goToRiskProfile, skipNow }: ChooseRiskProfileProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} alignItems="center">
      <ModalCloseIcon onCloseIconPress={skipNow} marginBottom="spacing12" />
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
  button: { width: '100%' },
});
