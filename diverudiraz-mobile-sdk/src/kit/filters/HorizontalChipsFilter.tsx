import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { Image } from '#/platform/Image';
import { FlatList } from '#/platform/lists';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons, type Icon } from '../icons';

interface ChipOption {
  /** The URL of a logo. */
  icon?: string;
  SVGIcon?: Icon;
  /** Shows neither a logo nor the circle that replaces a missing one. */
  noIcon?: boolean;
}

interface HorizontalChipsFilterProps<Option extends ChipOption> {
  filterOptions: Option[];
  labelOf: (option: Option) => string;
  /** Left out: the chips are buttons, none of which is selected. */
  selectedOption?: number;
  onPress?: (index: number) => void;
  /** Which chips have a badge. */
  getShowBadge?: (option: Option) => boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of chips, one of which is selected. */
export function HorizontalChipsFilter<Option extends ChipOption>({
  filterOptions,
  labelOf,
  selectedOption,
  onPress,
  getShowBadge,
  style,
}: HorizontalChipsFilterProps<Option>) {
  const { PRIMARY, SHADES, NEUTRAL } = useSdkTheme().theme.colors;
  const { AlertCircle } = getIcons();
  return (
    <FlatList
      horizontal
      data={filterOptions}
      extraData={[selectedOption, getShowBadge]}
      showsHorizontalScrollIndicator={false}
      keyExtractor={(option, index) => `${labelOf(option)}_${index}`}
      contentContainerStyle={[styles.row, getShowBadge && styles.withBadges, style]}
      renderItem={({ item, index }) => {
        const isSelected = index === selectedOption;
        const { icon, SVGIcon, noIcon } = item;
        return (
          <Pressable
            {...(selectedOption === undefined
              ? { accessibilityRole: 'button' }
              : { accessibilityRole: 'radio', 'aria-checked': isSelected })}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => onPress?.(index)}
            style={[
              styles.chip,
              isSelected
                ? { backgroundColor: PRIMARY.DEFAULT, borderColor: PRIMARY.DEFAULT }
                : { backgroundColor: SHADES.WHITE_00, borderColor: NEUTRAL[300] },
            ]}
          >
            <Text
              color={isSelected ? 'SHADES.WHITE_00' : 'NEUTRAL.900'}
              {...getTestIdProps(TestID.networthPercentage)}
            >
              {labelOf(item)}
            </Text>
            {!noIcon && !SVGIcon && !icon && (
              <Box width={20} height={20} borderRadius={10} backgroundColor="NEUTRAL.200" />
            )}
            {!noIcon && !SVGIcon && icon && (
              <Image source={{ uri: icon }} style={styles.icon} testID={TestID.image} />
            )}
            {SVGIcon && (
              <Box
                width={20}
                height={20}
                borderRadius={10}
                alignItems="center"
                justifyContent="center"
                backgroundColor="SHADES.WHITE_00"
              >
                <SVGIcon width={16} height={16} />
              </Box>
            )}
            {getShowBadge?.(item) && (
              <Box position="absolute" top={-8} right={-4}>
                <AlertCircle width={16} height={16} />
              </Box>
            )}
          </Pressable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16 },
  withBadges: { paddingTop: 10 },
  chip: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 20,
  },
  icon: { width: 20, height: 20 },
});
