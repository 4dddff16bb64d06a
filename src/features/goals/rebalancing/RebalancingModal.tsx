import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';

interface RebalancingModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** What rebalancing is, and what it is for. */
export function RebalancingModal({ isVisible, onClose }: RebalancingModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} onBackdropPress={onClose} onSwipeComplete={onClose}>
      <Text accessibilityRole="header" variant="text18SB" color="primaryText">
        {t('goal.what_is_rebalancing')}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing8" marginBottom="spacing20">
        {t('goal.rebalancing_modal_desc')}
      </Text>
      <Text accessibilityRole="header" variant="text18SB" color="primaryText">
        {t('goal.why_rebalancing_is_required')}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing8" marginBottom="spacing24">
        {t('goal.rebalancing_required_desc')}
      </Text>
      <Button size="large" label={t('common.okay')} onPress={onClose} />
    </SwipeableModal>
  );
}
