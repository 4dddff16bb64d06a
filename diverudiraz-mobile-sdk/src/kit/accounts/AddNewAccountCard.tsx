/*
 * Draws one pressable row whose content depends on `loading`: a plus icon and the label, or a
 * spinner in their place. It holds no state, so the caller supplies the label, the press handler
 * and the loading flag.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';

interface AddNewAccountCardProps {
  label?: string;
  onPress?: () => void;
  loading?: boolean;
  /**
   * Also the prefix of the label's own test id, so changing it changes both.
   */
  testId?: string;
}

/** A row that adds an account. */
export function AddNewAccountCard({
  label,
  onPress,
  loading = false,
  testId = TestID.addNewAccountCard,
}: AddNewAccountCardProps) {
  const { PRIMARY } = useSdkTheme().theme.colors;
  const { PlusRound } = getIcons();
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={loading}
      android_ripple={{ color: PRIMARY[100] }}
      onPress={onPress}
      style={styles.row}
      {...getTestIdProps(testId)}
    >
      {loading ? (
        <ActivityIndicator aria-hidden size="small" color={PRIMARY.DEFAULT} />
      ) : (
        <>
          <PlusRound />
          <Text
            font="semibold"
            color="PRIMARY.DEFAULT"
            {...getTestIdProps(`${testId}_${TestID.linkAccount}`)}
          >
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

/**
 * The minimum height keeps the row from collapsing when the small spinner replaces the icon and
 * the text.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
