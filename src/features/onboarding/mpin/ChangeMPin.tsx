import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { PinValidationCode } from '#/components/global/fields/PinValidationCode';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { errors } from '#/core/errors';
import { useBankLookup } from '#/core/hooks/useBankCall';
import { goBack, pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { hideToasts, showErrorToast } from '#/core/toasts';
import { AuthHeader } from '../AuthHeader';
import { handleRefusal } from '../handleRefusal';
import { changeMpin } from './api';
import { PIN_LENGTH } from './PinPair';

const ids = testIds.casUploadFlow;
const { pages, cta } = analyticsKeys;

/** Asks for the current MPIN before it can be changed. */
export function ChangeMPin() {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(pages.Change_MPIN_Current_MPIN);
  const [mpin, setMpin] = useState('');
  // The settings set these flags for a change of the MPIN. If the customer cancels it, they must be cleared, or a first
  // MPIN would count as a change.
  useEffect(() => () => useStore.setState({ forgotMpin: false, pinFromSetting: false }), []);

  const [validateMpin, isBusy] = useBankLookup(async () => {
    handleClickEvent(cta.Continue);
    const { user } = useStore.getState();
    const typed = mpin;
    setMpin('');
    if (typed.length < PIN_LENGTH || !user) return showErrorToast(errors.PleaseEnterCompletePin);
    hideToasts();
    const mpinChangeAuthString = await changeMpin(user.id, typed);
    return () => pushOnce('auth', { screen: 'VerifyMpin', params: { mpinChangeAuthString } });
  }, handleRefusal);

  return (
    <ScreenFrame
      screenKey={ids.signup_set_mpin_screen}
      header={<AuthHeader onBack={goBack} />}
      footer={
        <Button
          size="large"
          label={t('common.continue')}
          disabled={mpin === ''}
          isLoading={isBusy}
          onPress={validateMpin}
          buttonKey={ids.signup_set_mpin_btn_continue}
        />
      }
    >
      <Text
        accessibilityRole="header"
        variant="text20SB"
        color="primaryText"
        marginBottom="spacing20"
        {...testID(ids.signup_set_mpin_screen_title)}
      >
        {t('auth.change_pin_header')}
      </Text>
      <Text variant="text14" color="greyText" {...testID(ids.signup_set_mpin_screen_title)}>
        {t('auth.enter_pin')}
      </Text>
      <Box {...testID(ids.signup_set_mpin_enter_pin_input)}>
        <PinValidationCode value={mpin} setValue={setMpin} contextMenuHidden />
      </Box>
    </ScreenFrame>
  );
}
