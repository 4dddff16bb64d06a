/*
 * Shows which documents can prove an address, how to photograph them and which pages are uploaded.
 * The screen has no state: the address page is drawn as done and the front page as still open. A
 * press on the front page opens `upload_documents` in the same journey.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { pushOnce } from '#/core/navigation/navigation';
import { AuthHeader } from '../AuthHeader';
import { Heading } from '../Heading';
import { InstructionPanel } from '../InstructionPanel';
import { UploadSlider } from './UploadSlider';

export function AddressProof() {
  // Used for the instructions too: `InstructionPanel` is given finished lines, as in the KYC
  // screens, so the keys are translated before they are passed.
  const { t } = useTranslation();
  // `as const` keeps the three proofs as literal keys, which the typed `t` needs, and they also
  // serve as React keys. In the rows below, a solid icon in the success colour marks a finished
  // page, and a grey outline marks an open one. The text between the icons has `flex={1}`, which
  // pushes the pen and the arrow to the end of the row.
  return (
    <ScreenFrame header={<AuthHeader showProgress showFAQ />} contentStyle={{ gap: spacing.spacing24 }}>
      <Heading title={t('nri_kyc.address_proof')} text={t('nri_kyc.choose_your_address_proof')} />
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        {(['nri_kyc.passport', 'nri_kyc.driving_license', 'nri_kyc.utility_bill'] as const).map(proof => (
          <Box
            key={proof}
            paddingHorizontal="spacing12"
            paddingVertical="spacing6"
            borderWidth={1}
            borderRadius="radius20"
            borderColor="grayBorder"
          >
            <Text variant="text12" color="primaryText">
              {t(proof)}
            </Text>
          </Box>
        ))}
      </Box>
      <InstructionPanel
        title={t('nri_kyc.instructions_for_address')}
        lines={[t('nri_kyc.make_sure_our_name'), t('nri_kyc.your_id_should_not')]}
      >
        <UploadSlider />
      </InstructionPanel>
      <Box>
        <Text variant="text12SB" color="greyText">
          {t('nri_kyc.upload_your')}
        </Text>
        <TouchableOpacity style={styles.row}>
          <FontIcon name="check-circle" type="solid" size={20} color={colors.successColor} />
          <Text variant="text14" color="primaryText" flex={1}>
            {t('nri_kyc.address_page_uploaded')}
          </Text>
          <FontIcon name="pen" size={16} color={colors.primaryColor} />
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => pushOnce('nri_kyc', { screen: 'upload_documents' })}
          style={styles.row}
        >
          <FontIcon name="check-circle" size={20} color={colors.greyText} />
          <Text variant="text14" color="primaryText" flex={1}>
            {t('nri_kyc.front_page')}
          </Text>
          <FontIcon name="angle-right" size={18} color={colors.greyText} />
        </TouchableOpacity>
      </Box>
    </ScreenFrame>
  );
}

/**
 * Shared by both upload rows, so that their icons and texts line up. The bottom border draws the
 * line between them, which saves a separate separator.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing16,
    borderBottomWidth: 1,
    borderColor: colors.separatorColor,
  },
});
