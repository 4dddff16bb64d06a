import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

export function AddMoreSchemeButton({ addMoreScheme }: { addMoreScheme: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={addMoreScheme} style={styles.button}>
      <Text variant="text14SB" color="primaryColor">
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
