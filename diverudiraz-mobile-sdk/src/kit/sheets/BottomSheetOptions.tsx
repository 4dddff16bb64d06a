import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { FlatList } from '#/platform/lists';
import type { StringKey } from '../../settings/strings';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { RadioButton } from '../fields/RadioButton';
import { Separator } from '../lists/Separator';
import { Sheet } from './Sheet';

interface BottomSheetOptionsProps {
  title?: string;
  options?: { key: string; extraText?: string }[];
  /** The options' keys are shown as they are, instead of the texts with these keys. */
  useKeyAsIs?: boolean;
  activeIndex?: number;
  onSelect?: (index: number) => void;
  visible?: boolean;
  dismiss?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** With more options, the sheet is always as tall as it can be. */
const SHORT_LIST_LENGTH = 4;

/** A sheet in which the customer chooses one of several options. */
export function BottomSheetOptions({
  title = '',
  options = [],
  useKeyAsIs = false,
  activeIndex = 0,
  onSelect,
  visible = false,
  dismiss,
  style,
}: BottomSheetOptionsProps) {
  const texts = useTranslations();
  const choose = (index: number) => {
    onSelect?.(index);
    dismiss?.();
  };
  return (
    <Sheet
      visible={visible}
      dismiss={dismiss}
      testId={TestID.dateRangeModalView}
      maxHeight="90%"
      fillsHeight={options.length > SHORT_LIST_LENGTH}
      style={style}
    >
      <Box padding={20}>
        <Text accessibilityRole="header" font="semibold" size="h6">
          {title}
        </Text>
      </Box>
      <FlatList
        data={options}
        keyExtractor={({ key }, index) => `${key}_${index}`}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={<Box height={40} />}
        renderItem={({ item: { key, extraText }, index }) => (
          <RadioButton
            label={useKeyAsIs ? key : texts[key as StringKey]}
            description={extraText}
            active={index === activeIndex}
            onPress={() => choose(index)}
            style={styles.option}
          />
        )}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  option: { paddingVertical: 16, paddingHorizontal: 20 },
});
