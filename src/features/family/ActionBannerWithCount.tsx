import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale, scaleByWidth } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';

interface ActionBannerWithCountProps {
  count: number;
  label: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A banner with the number of items that wait for the customer. A press opens them. */
export const ActionBannerWithCount = ({
  count,
  label,
  onPress,
  containerStyle,
}: ActionBannerWithCountProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.banner, containerStyle]}>
    <Box style={styles.count}>
      <Text variant="text12SB" color="whiteText">
        {count}
      </Text>
    </Box>
    <Text variant="text14SB" color="primaryColor" flex={1}>
      {label}
    </Text>
    <FontIcon name="angle-right" size={scale(16)} color={colors.primaryColor} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: spacing.spacing12,
    borderRadius: spacing.spacing8,
    backgroundColor: colors.lightTertiaryPrimary,
  },
  count: {
    minWidth: scaleByWidth(24),
    height: scaleByWidth(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleByWidth(12),
    backgroundColor: colors.primaryColor,
  },
});
