import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { orderStatusOf } from './orderKinds';

/** How an order stands. */
export function OrderStatusPill({ code }: { code?: number }) {
  const { t } = useTranslation();
  const { status, orderStatusBg, orderStatusColor } = orderStatusOf(code);
  return (
    <Box style={styles.pill} backgroundColor={orderStatusBg}>
      <Text variant="text12M" color={orderStatusColor}>
        {t(status)}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing2,
    borderRadius: borderRadii.radius8,
  },
});
