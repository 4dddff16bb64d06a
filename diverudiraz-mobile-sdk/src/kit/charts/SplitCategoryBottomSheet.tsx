import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { FlatList } from '#/platform/lists';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';
import { Separator } from '../lists/Separator';
import { Sheet } from '../sheets/Sheet';
import type { LegendEntry } from './Legend';
import { PieCharts, type PieSlice } from './PieCharts';

interface SplitCategoryBottomSheetProps {
  title?: string;
  options: LegendEntry[];
  listData?: PieSlice[];
  visible?: boolean;
  dismiss?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Every category with its share. */
export function SplitCategoryBottomSheet({
  title = '',
  options,
  listData = [],
  visible = false,
  dismiss,
  style,
}: SplitCategoryBottomSheetProps) {
  const { CircleClose } = getIcons(true);
  return (
    <Sheet visible={visible} dismiss={dismiss} maxHeight="90%" style={style}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" padding={20}>
        <Text accessibilityRole="header" font="semibold" size="h6">
          {title}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={12}
          onPress={dismiss}
          {...getTestIdProps(TestID.closeSheet)}
        >
          <CircleClose />
        </Pressable>
      </Box>
      <FlatList
        data={options}
        keyExtractor={({ key }) => key}
        ItemSeparatorComponent={Separator}
        contentContainerStyle={styles.rows}
        ListHeaderComponent={
          <Box alignItems="center">
            <PieCharts pieData={listData} showLabel={false} testID={TestID.spendsPieChart} />
          </Box>
        }
        renderItem={({ item: { key, value, color } }) => (
          <Box flexDirection="row" alignItems="center" gap={8} paddingVertical={12}>
            {color && <Box width={8} height={8} borderRadius={4} style={{ backgroundColor: color }} />}
            <Box flex={1}>
              <Text>{key}</Text>
            </Box>
            <Text font="semibold" align="right">{`${value}%`}</Text>
          </Box>
        )}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 20, paddingBottom: 40 },
});
