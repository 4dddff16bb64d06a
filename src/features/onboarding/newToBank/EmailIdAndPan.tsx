import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { useBackButton } from '#/components/global/bars/useBackButton';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { currentDeviceId } from '#/core/device/deviceRecord';
import { useBankChange } from '#/core/hooks/useBankCall';
import { goHome, pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { panRegx } from '#/core/validation/patterns';
import { AuthHeader } from '../AuthHeader';
import { handleRefusal } from '../handleRefusal';
import { PanField } from '../shared/PanField';
import { updateContactDetails } from './api';

const ids = testIds.casUploadFlow;
const { pages, channel, cta } = analyticsKeys;

/** Asks new customers for their PAN, if they have only given a date of birth. */
export function EmailIdAndPan() {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(pages.PanEntry, channel.Onboarding);
  const [pan, setPan] = useState('');
  // Only the phone's Back leads home. The header's arrow goes one step back.
  useBackButton(() => {
    // The sign-up can be resumed there. Back from its steps no longer ends it.
    useStore.getState().setVerifiyingExistingUser(false);
    goHome();
    return true;
  });

  const [save, isSaving] = useBankChange(async () => {
    handleClickEvent(cta.Continue);
    const { user } = useStore.getState();
    if (!user) return;
    await updateContactDetails(user.id, currentDeviceId(), pan);
    return user.mpinSetup ? goHome : () => pushOnce('auth', { screen: 'setPin', params: { ntb: true } });
  }, handleRefusal);

  return (
    <ScreenFrame
      header={<AuthHeader showProgress progressInPercent={30} />}
      isBusy={isSaving}
      footer={
        <Button
          size="large"
          label={t('home.continue')}
          disabled={!panRegx.test(pan)}
          isLoading={isSaving}
          onPress={save}
          buttonKey={ids.signup_enter_email_btn_continue}
        />
      }
    >
      <Text
        accessibilityRole="header"
        variant="text20SB"
        color="primaryText"
        {...testID(ids.signup_enter_email_screen_title)}
      >
        {t('auth.enter_pan')}
      </Text>
      <Box marginTop="spacing4" marginBottom="spacing20">
        <Text variant="text14" color="greyText" {...testID(ids.signup_enter_email_screen_des)}>
          {t('auth.pan_ask')}
        </Text>
      </Box>
      <PanField pan={pan} onChange={setPan} testId={ids.signup_enter_pan_number_input} />
    </ScreenFrame>
  );
}
