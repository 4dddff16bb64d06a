import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

const ids = testIds.basketFlow;

export function AddMoreSchemeButton({ addMoreScheme }: { addMoreScheme: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={addMoreScheme}
      style={styles.button}
      {...testID(ids.basket_cart_item_add_more_scheme_container)}
    >
      <Text variant="text14SB" color="primaryColor" {...testID(ids.basket_cart_item_add_more_scheme)}>
        {t('common.add_more_scheme')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    padding: spacing.spacing16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primaryColor,
    borderRadius: borderRadii.radius12,
  },
});
