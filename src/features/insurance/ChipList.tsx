import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { useOnChange } from '#/core/hooks/useOnChange';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { ScrollView } from '#/platform/lists';

export interface ChipItem<Id> {
  id: Id;
  /** A text, or a translation key. */
  name?: string;
}

interface ChipListProps<Id> {
  items: ChipItem<Id>[];
  selectedId?: Id;
  onChipPress: (id: Id) => void;
  /** Scrolls to the selected one. */
  isAutoScrollNeeded?: boolean;
}

/** A row of buttons, of which one is selected. */
export function ChipList<Id extends string | number>({
  items,
  selectedId,
  onChipPress,
  isAutoScrollNeeded = false,
}: ChipListProps<Id>) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const show = (left: number) => row.current?.scrollTo({ x: left - spacing.pageSpacing, animated: true });
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {items.map(({ id, name = '' }) => (
        <Chip
          key={id}
          name={name}
          isSelected={id === selectedId}
          onPress={() => onChipPress(id)}
          onSelected={isAutoScrollNeeded ? show : undefined}
        />
      ))}
    </ScrollView>
  );
}

interface ChipProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  onSelected?: (left: number) => void;
}

function Chip({ name, isSelected, onPress, onSelected }: ChipProps) {
  const translateIfKey = useTranslateIfKey();
  const [left, setLeft] = useState<number>();
  useOnChange(isSelected ? left : undefined, () => {
    if (isSelected && left !== undefined) onSelected?.(left);
  });
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      hitSlop={{ top: 8, bottom: 8 }}
      onLayout={({ nativeEvent }) => setLeft(nativeEvent.layout.x)}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <Text variant="text14M" color={isSelected ? 'whiteText' : 'infoTextColor'}>
        {translateIfKey(name)}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: scale(8), paddingHorizontal: spacing.pageSpacing },
  chip: {
    paddingHorizontal: spacing.spacing16,
    paddingVertical: spacing.spacing6,
    borderWidth: 1,
    borderColor: colors.infoTextColor,
    borderRadius: borderRadii.radius20,
    backgroundColor: colors.mainBackground,
  },
  selected: { backgroundColor: colors.infoTextColor },
});
