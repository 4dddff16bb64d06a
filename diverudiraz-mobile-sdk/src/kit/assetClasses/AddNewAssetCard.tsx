/*
 * Draws an outlined row with a plus icon and a label, or grey shapes of the same layout while
 * loading. Both variants share `styles.row`, so the row keeps its minimum height and border when
 * one replaces the other.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';

interface AddNewAssetCardProps {
  label?: string;
  onPress?: () => void;
  loading?: boolean;
  testId?: string;
}

/** An outlined row that adds an account. */
export function AddNewAssetCard({
  label,
  onPress,
  loading,
  testId = TestID.addNewAssetCard,
}: AddNewAssetCardProps) {
  const { PRIMARY, NEUTRAL } = useSdkTheme().theme.colors;
  const { PlusRound } = getIcons();
  // The skeleton is a plain box without a handler or a test id, so it can't be pressed, and tests
  // can't find it by `testId`.
  if (loading)
    return (
      <Box style={[styles.row, { borderColor: NEUTRAL[200] }]}>
        <Box width={24} height={24} borderRadius={12} backgroundColor="NEUTRAL.100" />
        <Box width={120} height={24} borderRadius={8} backgroundColor="NEUTRAL.100" />
      </Box>
    );
  return (
    <Pressable
      accessibilityRole="button"
      // In the background, Android would draw the ripple beyond the rounded corners.
      android_ripple={{ color: PRIMARY[100], foreground: true }}
      onPress={onPress}
      style={[styles.row, { borderColor: PRIMARY[500] }]}
      {...getTestIdProps(testId)}
    >
      <PlusRound />
      <Text font="semibold" color="PRIMARY.500">
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The border has a width but no colour here, because each variant adds its own from the theme:
 * neutral while loading, primary otherwise.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
  },
});
