import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { cacheService } from '#/core/cache';
import { storeKeys } from '#/core/cacheKeys';
import { CouplekidsIcon, FamilyTeensIcon, HappilyMarriedIcon, SinglesMartIcon } from '#/icons';
import { type LifeStage, SelectProfileCard } from './SelectProfileCard';

const LIFE_STAGES: LifeStage[] = [
  {
    key: 'single_smart',
    title: 'home.profile_smart',
    Icon: SinglesMartIcon,
    userLabel: '18 - 30 yrs',
    ruppeLabel: '2L - 7L income',
  },
  {
    key: 'happily_married',
    title: 'home.profile_married',
    Icon: HappilyMarriedIcon,
    userLabel: '25 - 32 yrs',
    ruppeLabel: '6L - 15L income',
  },
  {
    key: 'couple_with_kids',
    title: 'home.profile_couple_kids',
    Icon: CouplekidsIcon,
    userLabel: '30 - 40 yrs',
    ruppeLabel: '10L - 20L income',
  },
  {
    key: 'family_with_teens',
    title: 'home.profile_family_teens',
    Icon: FamilyTeensIcon,
    userLabel: '40 - 50 yrs',
    ruppeLabel: '17L - 40L income',
  },
];

interface SelectProfileModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks for the visitor's stage of life, and stores it. */
export function SelectProfileModal({ isVisible, onClose }: SelectProfileModalProps) {
  const { t } = useTranslation();
  const [selectedKey, setSelectedKey] = useState(LIFE_STAGES[0].key);
  const save = () => {
    cacheService.set(storeKeys.selected_profile, selectedKey);
    onClose();
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      alignItems="flex-start"
    >
      <Text variant="text16Bold" color="primaryText">
        {t('home.profile_nearest')}
      </Text>
      <Text variant="text12" color="textLight" marginTop="spacing4" marginBottom="spacing16">
        {t('home.understand_your_profile')}
      </Text>
      <SelectProfileCard selectList={LIFE_STAGES} selectedKey={selectedKey} onPress={setSelectedKey} />
      <Box flexDirection="row" justifyContent="space-between" width="100%" marginTop="spacing20">
        <Button type="outlined" label={t('home.skip_for_now')} onPress={onClose} style={styles.button} />
        <Button label={t('home.continue')} onPress={save} style={styles.button} />
      </Box>
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({ button: { width: '48%' } });
