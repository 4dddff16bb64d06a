import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { Image } from '#/platform/Image';
import { getTestIdProps, TestID } from '../../settings/testIds';

interface FilterProps {
  label?: string;
  onPress?: () => void;
  active?: boolean;
  loading?: boolean;
  /** The colour of a dot before the label. */
  color?: string;
  /** The URL of a small picture. */
  image?: string;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** One pill in a row of filters. */
export function Filter({
  label = '',
  onPress,
  active = false,
  loading = false,
  color,
  image,
  style,
  testId = TestID.filter,
}: FilterProps) {
  const { PRIMARY, SHADES, NEUTRAL } = useSdkTheme().theme.colors;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={active}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={[
        styles.pill,
        active
          ? { backgroundColor: PRIMARY[500], borderColor: PRIMARY[500] }
          : { backgroundColor: SHADES.DEFAULT, borderColor: NEUTRAL[300] },
        style,
        loading && { backgroundColor: NEUTRAL[100] },
      ]}
      {...getTestIdProps(`${testId}_${TestID.filterPressed}`)}
    >
      {!loading && (
        <>
          {color && (
            <Box width={8} height={8} borderRadius={4} marginLeft={10} style={{ backgroundColor: color }} />
          )}
          {image && <Image source={{ uri: image }} style={styles.image} testID={TestID.image} />}
          <Text
            size="xsmall"
            color={active ? 'SHADES.WHITE_00' : 'NEUTRAL.900'}
            style={styles.label}
            {...getTestIdProps(`${TestID.isSelected}_${label}_${active}`)}
          >
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 48,
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
  },
  image: { width: 12, height: 12, marginLeft: 8 },
  label: { marginLeft: 8, marginRight: 10, marginVertical: 4 },
});
