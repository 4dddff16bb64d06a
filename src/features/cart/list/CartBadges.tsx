import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { customCurrencyFormatter } from '#/core/money/money';

const ids = testIds.basketFlow;

interface CartBadgesProps {
  sipCount: number;
  lumpsumCount: number;
  sipTotal: number;
  lumpsumTotal: number;
  /** SIPs are listed first. */
  isSipBadgeActive: boolean;
  handleSelectBadge: (isSip: boolean) => void;
}

/** Shows how many SIPs and lump sums are in the cart, and lets the customer choose which come first. */
export function CartBadges({
  sipCount,
  lumpsumCount,
  sipTotal,
  lumpsumTotal,
  isSipBadgeActive,
  handleSelectBadge,
}: CartBadgesProps) {
  const { t } = useTranslation();
  return (
    <Box accessibilityRole="radiogroup" flexDirection="row" flexWrap="wrap" gap={spacing.spacing8}>
      {sipCount > 0 && (
        <Badge
          label={t(sipCount > 1 ? 'goal.sip_value' : 'goal.single_sip_value', {
            sipCount,
            sipAmt: customCurrencyFormatter(sipTotal),
          })}
          isActive={isSipBadgeActive}
          onPress={() => handleSelectBadge(true)}
          testIdKey={ids.sip_badge_container}
          textKey={ids.sip_badge}
        />
      )}
      {lumpsumCount > 0 && (
        <Badge
          label={t('goal.lumpsum_value', {
            lumpsumCount,
            lumpsumAmt: customCurrencyFormatter(lumpsumTotal),
          })}
          isActive={!isSipBadgeActive}
          onPress={() => handleSelectBadge(false)}
          testIdKey={ids.lumpsum_badge_container}
          textKey={ids.lumpsum_badge}
        />
      )}
    </Box>
  );
}

interface BadgeProps {
  label: string;
  isActive: boolean;
  onPress: () => void;
  testIdKey: string;
  textKey: string;
}

const Badge = ({ label, isActive, onPress, testIdKey, textKey }: BadgeProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isActive}
    hitSlop={8}
    onPress={onPress}
    style={[styles.badge, isActive && styles.active]}
    {...testID(testIdKey)}
  >
    <Text variant="text12M" color={isActive ? 'whiteText' : 'lightPlaceHolder'} {...testID(textKey)}>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  badge: {
    paddingVertical: spacing.spacing8,
    paddingHorizontal: spacing.spacing12,
    borderWidth: 1,
    borderColor: colors.inactiveBorder,
    borderRadius: borderRadii.radius16,
    backgroundColor: colors.mainBackground,
  },
  active: { borderColor: colors.primaryColor, backgroundColor: colors.primaryColor },
});
