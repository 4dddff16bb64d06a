/*
 * Lists the folios in a sheet as radio rows, with a check mark on the chosen one. A tap changes
 * only local state: the choice isn't passed to the parent, and the sheet stays open.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import FontIcon from '../pictures/FontIcon';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import { colors } from '../theme/colors';

interface SelectPortfolioModalProps {
  isVisible: boolean;
  onClose?: () => void;
  /**
   * The folio numbers serve as React keys, so they must be unique. Without a list, only the title
   * shows.
   */
  folioData?: { folioNumber: string }[];
}

/** Lists folios and marks the one that was tapped last. */
export function SelectPortfolioModal({ isVisible, onClose, folioData = [] }: SelectPortfolioModalProps) {
  const { t } = useTranslation();
  // A position in the list, not a folio number. It starts at 0, so the first folio is marked
  // before any tap.
  const [chosen, setChosen] = useState(0);
  return (
    <SwipeableModal
      isVisible={isVisible}
      alignItems="flex-start"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <Text variant="text14Bold" marginBottom="spacing8">
        {t('stp.select_portfolio')}
      </Text>
      {folioData.map(({ folioNumber }, index) => (
        <TouchableOpacity
          key={folioNumber}
          accessibilityRole="radio"
          aria-checked={index === chosen}
          onPress={() => setChosen(index)}
          style={styles.row}
        >
          <Text variant="text12Medium">{folioNumber}</Text>
          {index === chosen && <FontIcon name="check" type="light" size={16} color={colors.primaryBtn} />}
        </TouchableOpacity>
      ))}
    </SwipeableModal>
  );
}

/**
 * The minimum height keeps a row easy to tap although its text is small.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.cardBorderColor,
  },
});
