import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents, usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';

const { pages, channel, cta } = analyticsKeys;

interface NoNomineeConfirmationModalProps {
  isVisible: boolean;
  /** The customer wants to add a nominee after all. */
  onClose: () => void;
  skipNomineeUpdate: () => void;
  isLoader: boolean;
}

/** The customer confirms that they want no nominee. Only its buttons close it. */
export function NoNomineeConfirmationModal({
  isVisible,
  onClose,
  skipNomineeUpdate,
  isLoader,
}: NoNomineeConfirmationModalProps) {
  const { t } = useTranslation();
  usePageLoad(isVisible ? pages.No_Nominee_Declaration : undefined, channel.Onboarding);
  const { handleClickEvent } = useHandleAdobeEvents(pages.SelectNominee, channel.Onboarding);
  const [hasAgreed, setHasAgreed] = useState(false);

  const toggle = () => {
    if (!hasAgreed) handleClickEvent(cta.I_Agree);
    setHasAgreed(!hasAgreed);
  };
  const proceed = () => {
    handleClickEvent(cta.Proceed_without_nominee);
    skipNomineeUpdate();
  };
  const addNominee = () => {
    handleClickEvent(cta.Add_Nominee);
    onClose();
  };
  return (
    <SwipeableModal isVisible={isVisible}>
      <Text accessibilityRole="header" variant="text18SB" color="primaryText">
        {t('nominee.do_not_wish')}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing4" marginBottom="spacing20">
        {t('nominee.you_can_add_later')}
      </Text>
      <CheckBoxField
        checked={hasAgreed}
        onChecked={toggle}
        disabled={isLoader}
        checkStyle={styles.declaration}
        accessibilityLabel={t('nominee.i_hearby_confirm')}
        rightTextView={
          <Text
            variant="text12"
            color="greyText"
            {...testID(testIds.casUploadFlow.signup_otp_verify_sent_number)}
          >
            {t('nominee.i_hearby_confirm')}
          </Text>
        }
      />
      <Box gap={12}>
        <Button
          size="large"
          label={t('nominee.proceed_without_nominee')}
          disabled={!hasAgreed}
          isLoading={isLoader}
          onPress={proceed}
        />
        <Button
          type="ternary"
          size="large"
          label={t('auth.add_nominee')}
          disabled={isLoader}
          onPress={addNominee}
        />
      </Box>
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  declaration: { alignItems: 'flex-start', marginBottom: spacing.spacing20 },
});
