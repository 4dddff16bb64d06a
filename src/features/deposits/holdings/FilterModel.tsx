import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import type { TextKey } from '#/core/i18n/i18n';
import type { SortChoice } from './list';

/** What deposits can be sorted by, with the labels for high to low and low to high. */
const ROWS: [by: SortChoice['by'], highFirst: TextKey, lowFirst: TextKey][] = [
  ['interestRate', 'dashboard.interest_rate_high_to_low', 'dashboard.interest_rate_low_to_high'],
  ['timeToMaturity', 'dashboard.time_to_maturity_high_to_low', 'dashboard.time_to_maturity_low_to_high'],
  ['maturityAmount', 'dashboard.maturity_amount_high_to_low', 'dashboard.maturity_amount_low_to_high'],
];

interface FilterModelProps {
  isVisible: boolean;
  onClose: () => void;
  filterData: (choice?: SortChoice) => void;
}

/** The sort order of the deposits. The sheet remembers the last choice, even if it wasn't confirmed. */
export function FilterModel({ isVisible, onClose, filterData }: FilterModelProps) {
  const { t } = useTranslation();
  const [choice, setChoice] = useState<SortChoice>();
  const confirm = () => {
    filterData(choice);
    onClose();
  };
  const radio = (by: SortChoice['by'], isDescending: boolean, label: TextKey) => (
    <RadioButton
      label={t(label)}
      isChecked={choice?.by === by && choice.isDescending === isDescending}
      onPress={() => setChoice({ by, isDescending })}
    />
  );
  return (
    <SwipeableModal
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      handleBackButton={onClose}
      alignItems="stretch"
    >
      <Text variant="text18SB" color="primaryText" marginBottom="spacing8">
        {t('dashboard.sort_by')}
      </Text>
      {ROWS.map(([by, highFirst, lowFirst]) => (
        <Box key={by} borderBottomWidth={1} borderColor="separatorColor" paddingVertical="spacing4">
          {radio(by, true, highFirst)}
          {radio(by, false, lowFirst)}
        </Box>
      ))}
      <Box marginTop="spacing20">
        <Button size="large" label={t('common.confirm')} onPress={confirm} />
      </Box>
    </SwipeableModal>
  );
}
