import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { InvestorNominee } from '#/bank/nominees/types';
import { Box } from '#/components/global/Box';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { ScrollView } from '#/platform/lists';
import { DOCUMENTS, documentsFor, type Identity, numberIn, residentOf, withDocument } from '../identity';

const id = testIds.nomineeKeys.residence_identity;

const RESIDENCIES = [
  {
    value: 'INDIAN',
    label: 'auth.indian_resident',
    subHeading: 'auth.indian_resident_sub_heading',
    testId: 'indian_resident',
  },
  {
    value: 'NRI',
    label: 'auth.nri_oci_pio',
    subHeading: 'auth.nri_oci_pio_sub_heading',
    testId: 'nri_oci_pio',
  },
] as const;

interface ResidentCardProps {
  value: Identity;
  /**
   * `isTyped` is true if the number was changed. When only the document was changed, its number is still missing, which
   * isn't a mistake yet.
   */
  onChange: (identity: Identity, isTyped: boolean) => void;
  /** Called when the customer leaves the field for the number. */
  onBlur?: () => void;
  /** The nominee's record. If its document is chosen again, its number comes back. */
  items?: Partial<InvestorNominee>;
  errMsg?: string;
  onPressInfoIcon: () => void;
}

/** The nominee's country of residence, and a document that proves their identity. */
export function ResidentCard({
  value,
  onChange,
  onBlur,
  items = {},
  errMsg,
  onPressInfoIcon,
}: ResidentCardProps) {
  const { t } = useTranslation();
  const { is_indian_resident: residency, resident_indentity_doc: document } = value;
  return (
    <Box gap={16}>
      <Box gap={4}>
        <Text
          accessibilityRole="header"
          variant="text18SB"
          color="primaryText"
          {...testID('residency_details')}
        >
          {t('auth.residency_details')}
        </Text>
        <Text variant="text14" color="greyText" {...testID('what_is_nominee_residency_status')}>
          {t('auth.what_is_nominee_residency_status')}
        </Text>
      </Box>
      {RESIDENCIES.map((entry, index) => (
        <RadioButtonCard
          key={entry.value}
          label={t(entry.label)}
          subHeading={t(entry.subHeading)}
          value={residency === entry.value}
          onPress={() => residency !== entry.value && onChange(residentOf(entry.value, items), false)}
          onPressInfoIcon={entry.value === 'NRI' ? onPressInfoIcon : undefined}
          testIdOf={part => `${entry.testId}${part}_${index}`}
        />
      ))}
      <Text variant="text14M" color="primaryText">
        {t('auth.validate_nominee_identity_with')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.documents}>
        {documentsFor(residency).map(name => (
          <RadioButton
            key={name}
            label={t(DOCUMENTS[name].label)}
            isChecked={document === name}
            onPress={() => onChange(withDocument(value, name, items), false)}
            radioBtnKey={DOCUMENTS[name].testId}
          />
        ))}
      </ScrollView>
      <TextInputField
        key={document}
        label={document ? t(DOCUMENTS[document].label) : ''}
        value={value.residence_identity}
        onChangeText={residence_identity => onChange({ ...value, residence_identity }, true)}
        onBlur={onBlur}
        editable={Boolean(document)}
        autoCapitalize="characters"
        autoCorrect={false}
        keyboardType={document === 'AADHAAR' ? 'number-pad' : 'default'}
        read={text => numberIn(document, text)}
        maxLength={document && DOCUMENTS[document].maxLength}
        errMsg={errMsg}
        testId={id}
        errorMsgKey={id}
      />
    </Box>
  );
}

interface RadioButtonCardProps {
  label: string;
  subHeading: string;
  value: boolean;
  onPress: () => void;
  onPressInfoIcon?: () => void;
  testIdOf: (part: '' | '_sub_heading' | '_btn' | '_info_btn') => string;
}

function RadioButtonCard({
  label,
  subHeading,
  value,
  onPress,
  onPressInfoIcon,
  testIdOf,
}: RadioButtonCardProps) {
  const { t } = useTranslation();
  return (
    <Box style={[styles.card, value && styles.chosen]}>
      <TouchableOpacity
        accessibilityRole="radio"
        accessibilityLabel={label}
        aria-checked={value}
        onPress={onPress}
        style={styles.choice}
        {...testID(testIdOf('_btn'))}
      >
        <Box pointerEvents="none" aria-hidden>
          <RadioButton isChecked={value} />
        </Box>
        <Box flex={1} gap={4}>
          <Text variant="text14SB" color="primaryText" {...testID(testIdOf(''))}>
            {label}
          </Text>
          <Text variant="text12" color="greyText" {...testID(testIdOf('_sub_heading'))}>
            {subHeading}
          </Text>
        </Box>
      </TouchableOpacity>
      {onPressInfoIcon && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('auth.what_is_nri_oci_pio')}
          hitSlop={14}
          onPress={onPressInfoIcon}
          style={styles.info}
          {...testID(testIdOf('_info_btn'))}
        >
          <InfoIcon width={scale(16)} height={scale(16)} color={colors.infoTextColor} />
        </TouchableOpacity>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.text_200,
    borderRadius: borderRadii.radius12,
  },
  chosen: { borderColor: colors.infoTextColor, backgroundColor: colors.secondaryBg },
  choice: { flex: 1, flexDirection: 'row', gap: spacing.spacing12, padding: spacing.spacing16 },
  info: { padding: spacing.spacing16, paddingLeft: 0 },
  documents: { gap: spacing.spacing24 },
});
