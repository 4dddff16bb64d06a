import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Legend, type LegendEntry } from './Legend';

const COLLAPSED_COUNT = 4;

interface LegendsProps {
  data?: LegendEntry[];
  /** Called to show the entries that don't fit. */
  onPress?: () => void;
  lightMode?: boolean;
  showAll?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a chart's colours stand for. */
export function Legends({ data = [], onPress, lightMode, showAll, style }: LegendsProps) {
  const { moreCategories } = useTranslations();
  const shown = showAll ? data : data.slice(0, COLLAPSED_COUNT);
  return (
    <Box gap={12} justifyContent="center" style={style}>
      {shown.map(({ key, value, color }) => (
        <Legend key={key} label={key} labelValue={value} color={color} lightMode={lightMode} />
      ))}
      {data.length > shown.length && (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          onPress={onPress}
          {...getTestIdProps(TestID.moreCategory)}
        >
          <Text font="semibold" size="xsmall" color="PRIMARY.400">
            {`+${data.length - shown.length} ${moreCategories}`}
          </Text>
        </Pressable>
      )}
    </Box>
  );
}
