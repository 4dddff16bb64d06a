import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';

interface ExternalHoldingBadgeProps {
  badgeType: TextKey;
  /** There is another badge before it. */
  hasMarginLeft?: boolean;
}

/** The tag of a holding that is held elsewhere. */
export default function ExternalHoldingBadge({ badgeType, hasMarginLeft }: ExternalHoldingBadgeProps) {
  const { t } = useTranslation();
  return (
    <Box style={[styles.badge, hasMarginLeft && styles.apart]}>
      <Text variant="text8SB" color="primaryText">
        {t(badgeType)}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing5,
    borderRadius: spacing.spacing4,
    borderBottomLeftRadius: 0,
    backgroundColor: colors.blueHoldingTypeBg,
  },
  apart: { marginLeft: spacing.spacing8 },
});
