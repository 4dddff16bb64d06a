import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList } from '#/platform/lists';
import { Filter } from './Filter';

export interface FilterEntry {
  key: string;
  color?: string;
  image?: string;
}

interface FiltersProps {
  data?: FilterEntry[];
  activeIndex?: number;
  onChange?: (index: number) => void;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of pills, one of which is selected. */
export const Filters = ({ data = [], activeIndex = 0, onChange, loading, style }: FiltersProps) => (
  <FlatList
    horizontal
    data={data}
    showsHorizontalScrollIndicator={false}
    keyExtractor={({ key }, index) => `${key}_${index}`}
    contentContainerStyle={[{ gap: 8 }, style]}
    renderItem={({ item: { key, color, image }, index }) => (
      <Filter
        label={key}
        color={color}
        image={image}
        loading={loading}
        active={index === activeIndex}
        onPress={() => onChange?.(index)}
      />
    )}
  />
);
