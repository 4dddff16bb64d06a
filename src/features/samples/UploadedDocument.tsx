import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

/** A picture that has been uploaded, with its file's name. */
export function UploadedDocument({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <Box style={styles.frame}>
        {children}
        <Box style={styles.remove}>
          <FontIcon name="times" size={14} color={colors.greyText} />
        </Box>
      </Box>
      <Box flexDirection="row" justifyContent="space-between" gap={12}>
        <Text variant="text12" color="primaryText" flexShrink={1}>
          {t('nri_kyc.sign_abc_jpg')}
        </Text>
        <Text variant="text12" color="greyText" flexShrink={1} textAlign="right">
          {t('nri_kyc.not_good')}{' '}
          <Text variant="text12SB" color="primaryColor">
            {t('nri_kyc.upload_again')}
          </Text>
        </Text>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(200),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primaryColor,
    borderRadius: borderRadii.radius8,
  },
  remove: {
    position: 'absolute',
    top: spacing.spacing12,
    right: spacing.spacing12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.separatorColor,
  },
});
