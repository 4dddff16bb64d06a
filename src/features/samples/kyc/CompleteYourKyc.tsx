/*
 * Introduces the KYC journey with a warning tag, a heading and a picture. It turns off the
 * progress that `KycScreen` shows by default. Proceed leads to `photo_documents`, so this route
 * doesn't pass through `upload_photo`.
 */
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { CompleteYourKycIcon } from '#/icons';
import { Heading } from '../Heading';
import { KycScreen, NextButton } from './KycScreen';

/**
 * The fragment lets two elements share the one `footer` prop. `alignSelf` keeps the tag as narrow
 * as its text, where a column would by default stretch it.
 */
export function CompleteYourKyc() {
  const { t } = useTranslation();
  return (
    <KycScreen
      showProgress={false}
      footer={
        <>
          <Text variant="text14" color="primaryText" textAlign="center">
            {t('common.skip')}
          </Text>
          <NextButton label={t('common.proceed')} screen="photo_documents" />
        </>
      }
    >
      <Box
        alignSelf="flex-start"
        paddingHorizontal="spacing12"
        paddingVertical="spacing4"
        borderRadius="tag"
        backgroundColor="warningBackgroundColor"
      >
        <Text variant="text12SB" color="warning_800">
          {t('kyc.pan_not_verified')}
        </Text>
      </Box>
      <Heading title={t('kyc.refresh_kyc')} text={t('kyc.mutual_desc')} />
      <CompleteYourKycIcon width="100%" />
    </KycScreen>
  );
}
