import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { InvestorNominee } from '#/bank/nominees/types';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

const ids = testIds.depositHolding;

interface CardWithCheckboxProps {
  items: InvestorNominee;
  isChecked: boolean;
  handleCheck: () => void;
  onEditing: () => void;
  /** True for a deposit, which has a single nominee and no shares. */
  FDJounery?: boolean;
  hideTopBorder?: boolean;
}

/** A nominee that can be selected and edited. */
export function CardWithCheckbox({
  items: { name, relationshipName, percentage },
  isChecked,
  handleCheck,
  onEditing,
  FDJounery,
  hideTopBorder,
}: CardWithCheckboxProps) {
  const { t } = useTranslation();
  return (
    <Box style={[styles.card, hideTopBorder && styles.first]}>
      <TouchableOpacity
        accessibilityRole={FDJounery ? 'radio' : 'checkbox'}
        aria-checked={isChecked}
        onPress={handleCheck}
        style={styles.choice}
        {...testID(ids.deposit_card_with_checkbox_view)}
      >
        <Box pointerEvents="none" accessible={false} aria-hidden>
          {FDJounery ? (
            <RadioButton
              FDJounery
              isChecked={isChecked}
              radioBtnKey={ids.deposit_card_with_checkbox_radio_btn}
            />
          ) : (
            <CheckBoxField
              checked={isChecked}
              checkStyle={styles.box}
              checkboxKey={ids.deposit_card_with_checkbox_card_checkbox_view}
            />
          )}
        </Box>
        <Box flexShrink={1} alignItems="flex-start" gap={4}>
          <Text
            variant={FDJounery ? 'text14' : 'text16SB'}
            color="primaryText"
            {...testID(ids.deposit_card_with_checkbox_view_text_name)}
          >
            {name}
          </Text>
          <Text
            variant="text12"
            color="greyText"
            {...testID(ids.deposit_card_with_checkbox_view_text_relationship_name)}
          >
            {relationshipName}
          </Text>
          {!FDJounery && (
            <Text
              variant="text12M"
              color="percentText"
              style={[
                styles.pill,
                { backgroundColor: percentage ? colors.yellowGradientStart : colors.lightGrayBorder },
              ]}
              {...testID(ids.deposit_card_with_checkbox_view_text_percent_holding)}
            >
              {percentage ? `${percentage}% ` : 'No '}
              {t('auth.holding')}
            </Text>
          )}
        </Box>
      </TouchableOpacity>
      <ClickableText
        variant="text14SB"
        color="primaryBtn"
        onPress={onEditing}
        testIdkey={ids.deposit_card_with_checkbox_view_clickable_text}
      >
        {t('common.edit')}
      </ClickableText>
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing16,
    borderTopWidth: 1,
    borderColor: colors.separatorColor,
  },
  first: { borderTopWidth: 0 },
  choice: { flex: 1, flexDirection: 'row', gap: spacing.spacing12 },
  box: { marginBottom: 0 },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing4,
    borderRadius: borderRadii.radius12,
  },
});
