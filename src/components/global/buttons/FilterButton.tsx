import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { FilterIcon } from '#/icons';
import { Box } from '../Box';
import { IconCountIndicator, labelWithCount } from '../lists/IconCountIndicator';
import testID from '../testID';
import { testIds } from '../testIds';
import { colors } from '../theme/colors';
import { spacing } from '../theme/spacing';

interface FilterButtonProps {
  /** How many filters are set. */
  count: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const ids = testIds.filterButtonLocator;

/** Opens the filters of a list. */
export function FilterButton({ count, onPress, style }: FilterButtonProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={labelWithCount(t('dashboard.filter'), count)}
      hitSlop={12}
      onPress={onPress}
      style={style}
      {...testID(ids.filter_button_locator_wrapper)}
    >
      <Box {...testID(ids.filter_button_locator)}>
        <FilterIcon color={colors.primaryColor} />
        <IconCountIndicator count={count} containerStyle={styles.count} />
      </Box>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ count: { right: -spacing.spacing8 } });
