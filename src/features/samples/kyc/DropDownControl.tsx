/*
 * Draws a pressable row with a label, the current text and an arrow. It holds no state: the text
 * comes from the props, and a press is handed to the parent.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';

interface DropDownControlProps {
  label: string;
  /** The placeholder of the empty field. */
  name?: string;
  /**
   * An empty string counts as no value, because `||` then falls back to `name`. With neither, the
   * middle is blank but still takes up the free width, which keeps the arrow at the end of the
   * row.
   */
  value?: string;
  /**
   * Handed straight to `onPress`, so at run time it also receives the press event, although its
   * type doesn't show that.
   */
  showModal?: () => void;
}

/** A row with a choice. The parent decides what a press opens. */
export const DropDownControl = ({ label, name, value, showModal }: DropDownControlProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={showModal} style={styles.row}>
    <Text variant="text12" color="greyText">
      {label}
    </Text>
    <Box flex={1}>
      <Text variant="text14" color="primaryText">
        {value || name}
      </Text>
    </Box>
    <FontIcon name="angle-down" size={18} color={colors.greyText} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing12,
    borderBottomWidth: 1,
    borderColor: colors.grayBorder,
  },
});
