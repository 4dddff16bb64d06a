import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';

interface DarkTooltipProps {
  children: ReactNode;
  onClose: () => void;
  closeKey: string;
}

/** The content of a coach mark, with a cross to close it. */
export function DarkTooltip({ children, onClose, closeKey }: DarkTooltipProps) {
  const { t } = useTranslation();
  return (
    <Box style={styles.tooltip}>
      <Box flexShrink={1}>{children}</Box>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        hitSlop={12}
        onPress={onClose}
        {...testID(closeKey)}
      >
        <FontIcon name="times" type="light" size={scale(18)} color={colors.whiteText} />
      </TouchableOpacity>
    </Box>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    flexDirection: 'row',
    gap: scale(12),
    paddingVertical: scale(10),
    paddingHorizontal: scale(14),
    backgroundColor: colors.mediumDarkText,
  },
});
