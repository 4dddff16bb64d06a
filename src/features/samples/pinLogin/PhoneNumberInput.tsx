import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { font } from '#/components/global/theme/fonts';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

/** A field for an Indian phone number. No other country can be chosen. */
export function PhoneNumberInput() {
  const { t } = useTranslation();
  const [number, setNumber] = useState('');
  return (
    <Box style={styles.row}>
      <Text variant="text16M" color="primaryText">
        🇮🇳 +91
      </Text>
      <Box width={1} height={scale(24)} backgroundColor="grayBorder" />
      <TextInput
        accessibilityLabel={t('common.mobile_number_input')}
        keyboardType="phone-pad"
        autoComplete="tel"
        returnKeyType="done"
        maxLength={13}
        value={number}
        onChangeText={setNumber}
        style={styles.number}
      />
      <FontIcon
        name="times"
        type="light"
        size={18}
        color={colors.greyText}
        onPress={() => setNumber('')}
        accessibilityLabel={t('dashboard.clear_all')}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    height: scale(50),
    marginTop: spacing.spacing24,
    paddingHorizontal: spacing.spacing16,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: borderRadii.inputBorder,
  },
  number: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    ...font('medium'),
    fontSize: scale(16),
    color: colors.primaryText,
  },
});
