import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps } from '../../settings/testIds';

interface TabBarItemProps {
  routes?: { key: string; title: string }[];
  currentIndex?: number;
  /** Called with the key of the pressed tab. */
  onPress?: (key: string) => void;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** The tab bar of a screen, on a dark background. */
export function TabBarItem({ routes = [], currentIndex = 0, onPress, style, testId = '' }: TabBarItemProps) {
  const { PRIMARY, NEUTRAL } = useSdkTheme().theme.colors;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      backgroundColor="NEUTRAL.900"
      borderBottomWidth={1}
      borderBottomColor="NEUTRAL.800"
      accessibilityRole="tablist"
      style={style}
    >
      {routes.map(({ key, title }, index) => {
        const isOpen = index === currentIndex;
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isOpen}
            onPress={() => onPress?.(key)}
            style={[styles.tab, { borderBottomColor: isOpen ? PRIMARY[400] : NEUTRAL[900] }]}
            {...getTestIdProps(testId)}
          >
            <Text
              font={isOpen ? 'bold' : 'regular'}
              color={isOpen ? 'SHADES.WHITE_00' : 'NEUTRAL.300'}
              align="center"
              {...getTestIdProps(`${testId}_${title}`)}
            >
              {title}
            </Text>
          </Pressable>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 3,
  },
});
