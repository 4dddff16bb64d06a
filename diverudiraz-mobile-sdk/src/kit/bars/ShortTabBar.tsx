import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { Separator } from '../lists/Separator';

interface ShortTabBarProps {
  routes?: { key: string; title: string }[];
  currentIndex?: number;
  onPress?: (key: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of underlined tabs. */
export const ShortTabBar = ({ routes = [], currentIndex = 0, onPress, style }: ShortTabBarProps) => (
  <Box flexDirection="row" paddingLeft={8} style={style}>
    {routes.map(({ key, title }, index) => {
      const isCurrent = index === currentIndex;
      return (
        <Pressable
          key={`shortTab_${index}`}
          accessibilityRole="tab"
          aria-selected={isCurrent}
          onPress={() => onPress?.(key)}
          style={[{ paddingHorizontal: 12, paddingTop: 34 }, style]}
        >
          <Text font={isCurrent ? 'bold' : 'regular'} size="medium" color="NEUTRAL.800">
            {title}
          </Text>
          <Separator
            color={isCurrent ? 'PRIMARY.500' : 'SHADES.DEFAULT'}
            style={{ marginTop: 5, borderBottomWidth: 5, borderRadius: 5 }}
          />
        </Pressable>
      );
    })}
  </Box>
);
