import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { FilterIcon } from '#/icons';
import { Box } from '../Box';
import { IconCountIndicator } from '../lists/IconCountIndicator';
import testID from '../testID';
import { testIds } from '../testIds';
import { colors } from '../theme/colors';
import { spacing } from '../theme/spacing';

interface FilterButtonProps {
  /** How many filters are set. */
  count: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testIdKey?: string;
}

/** Opens what narrows a list. */
export function FilterButton({
  count,
  onPress,
  style,
  testIdKey = testIds.filterButtonLocator.filter_button_locator,
}: FilterButtonProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('dashboard.filter')}
      hitSlop={12}
      onPress={onPress}
      style={style}
      {...testID(testIdKey)}
    >
      <Box>
        <FilterIcon color={colors.primaryColor} />
        <IconCountIndicator count={count} containerStyle={styles.count} />
      </Box>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ count: { right: -spacing.spacing8 } });
