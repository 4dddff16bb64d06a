import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { accountMaskFormat } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { outlinedCard } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import type { Id } from '#/core/schema';
import { RadioButtonActiveIcon, RadioButtonInactiveIcon } from '#/icons';
import type { AccountTypeDetail } from './api';

interface HolderDetailProps {
  accountTypeDetails: AccountTypeDetail[];
  selectedId?: Id;
  onSelectValue: (account: AccountTypeDetail) => void;
}

/** The savings accounts to choose from. */
export const HolderDetail = ({ accountTypeDetails, selectedId, onSelectValue }: HolderDetailProps) =>
  accountTypeDetails.map(account => {
    const isSelected = account.id === selectedId;
    const Mark = isSelected ? RadioButtonActiveIcon : RadioButtonInactiveIcon;
    return (
      <TouchableOpacity
        key={account.id}
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={() => onSelectValue(account)}
        style={[styles.card, isSelected && styles.selected]}
      >
        <Box flexDirection="row" justifyContent="space-between" alignItems="center">
          <Box style={styles.pill}>
            <Text variant="text10SB" color="whiteText">
              {account.holdingPattern}
            </Text>
          </Box>
          <Mark />
        </Box>
        <Text variant="text16SB" color="primaryText" marginTop="spacing12">
          {accountMaskFormat(account.accountNumber)}
        </Text>
        <Text variant="text12" color="greyText" marginTop="spacing4">
          {account.branchName || HYPHEN_PLACEHOLDER}
        </Text>
      </TouchableOpacity>
    );
  });

const styles = StyleSheet.create({
  card: {
    ...outlinedCard,
    marginTop: scale(16),
    backgroundColor: colors.mainBackground,
  },
  selected: { borderColor: colors.primaryColor, backgroundColor: colors.balanceBlueBox },
  pill: {
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing4,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.inProgressStatusText,
  },
});
