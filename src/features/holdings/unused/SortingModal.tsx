import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import FontIcon from '#/components/global/pictures/FontIcon';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { HOLDING_SORTS } from './holdingSort';

const BY_VALUE = { sort: 0, isAscending: false };

interface SortingModalProps {
  isVisible: boolean;
  onClose: () => void;
  onSorting: (sort: number, isAscending: boolean) => void;
}

/** The sort order of holdings. Nothing opens this sheet yet. */
export function SortingModal({ isVisible, onClose, onSorting }: SortingModalProps) {
  const { t } = useTranslation();
  const [{ sort, isAscending }, setOrder] = useState(BY_VALUE);
  const apply = () => {
    onClose();
    onSorting(sort, isAscending);
  };
  return (
    <SwipeableModal isVisible={isVisible} onBackdropPress={onClose} onSwipeComplete={onClose}>
      <Box style={styles.row}>
        <Text accessibilityRole="header" variant="text18SB" color="primaryText">
          {t('dashboard.sort_by')}
        </Text>
        <ClickableText variant="text14SB" color="primaryColor" onPress={() => setOrder(BY_VALUE)}>
          {t('dashboard.reset')}
        </ClickableText>
      </Box>
      {HOLDING_SORTS.map(({ title }, index) => {
        const isHighFirst = index === sort && !isAscending;
        const color = isHighFirst ? 'primaryColor' : 'greyText';
        const order = isHighFirst ? 'High to Low' : 'Low to High';
        return (
          <Box key={title} style={styles.row}>
            <Text variant="text14M" color="primaryText">
              {title}
            </Text>
            <TouchableOpacity
              accessibilityRole="radio"
              aria-checked={index === sort}
              accessibilityLabel={`${title}: ${order}`}
              onPress={() => setOrder({ sort: index, isAscending: !isAscending })}
              style={styles.order}
            >
              <Text variant="text14" color={color}>
                {order}
              </Text>
              <FontIcon name={isHighFirst ? 'arrow-down' : 'arrow-up'} color={colors[color]} />
            </TouchableOpacity>
          </Box>
        );
      })}
      <Button size="large" label={t('buttonLabel.apply')} onPress={apply} />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: spacing.spacing24 },
  order: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing8 },
});
