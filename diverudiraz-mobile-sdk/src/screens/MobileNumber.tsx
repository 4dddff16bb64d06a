import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { useOnChange } from '#/core/hooks/useOnChange';
import { useIsScreenFocused } from '#/core/navigation/useIsScreenFocused';
import { KeyboardAwareScrollView } from '#/platform/keyboard';
import { screenEvent } from '../events/events';
import { BottomFloat } from '../kit/bars/BottomFloat';
import { OnboardingHeader } from '../kit/bars/OnboardingHeader';
import { Button } from '../kit/buttons/Button';
import { CheckBox } from '../kit/fields/CheckBox';
import { Input } from '../kit/fields/Input';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import { Screens } from '../navigation/Screens';
import { useSdkContext } from '../SdkContext';
import { TestID } from '../settings/testIds';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';
import { generateOtp, resetGenerateOtpStatus, setUserMobile } from '../store/user';

const NUMBER_LENGTH = 10;
/** The height of the consent and the button between the field and the keyboard, even with a large font. */
const FOOTER_HEIGHT = 200;

/** Whether the number is too long. One that is too short may just be incomplete. */
const validateMobileNumber = (number: string) => number.length > NUMBER_LENGTH;

/** Asks for the mobile number, to which a code is then sent. */
export function MobileNumber() {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { PRIMARY } = useSdkTheme().theme.colors;
  const { generateOtpStatus } = useAppSelector(state => state.user);
  const { userContext } = useSdkContext();
  const [number, setNumber] = useState(userContext.mobileNumber ?? '');
  const [isAccepted, setIsAccepted] = useState(false);
  const { loading, error, success } = generateOtpStatus;
  const isInFront = useIsScreenFocused();

  useEffect(() => {
    screenEvent(Screens.MOBILE_NUMBER);
    dispatch(resetGenerateOtpStatus());
  }, []);
  useOnChange(success, () => {
    if (!success) return;
    // The next screen sends codes, too, while this one is still mounted below it.
    if (isInFront) Navigation.navigate(Screens.VERIFY_OTP);
    dispatch(resetGenerateOtpStatus());
  });

  const sendOtp = () => {
    dispatch(setUserMobile(number));
    dispatch(generateOtp());
  };
  return (
    <SafeArea
      statusBarColor="SHADES.DEFAULT"
      statusBarStyle="dark-content"
      backgroundColor="SHADES.DEFAULT"
      apiError={error}
      loading={loading}
      retry={sendOtp}
    >
      <OnboardingHeader />
      <KeyboardAwareScrollView bottomOffset={FOOTER_HEIGHT} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" font="semibold" size="h5">
          {texts.loginTitle}
        </Text>
        <Input
          value={number}
          onChangeText={setNumber}
          label={texts.mobileNumber}
          placeholder={texts.mobileNumber}
          keyboardType="phone-pad"
          isError={validateMobileNumber(number)}
          errorMessage={texts.errorInvalidMobileNo}
          testID={TestID.mobileNumber}
        />
      </KeyboardAwareScrollView>
      <BottomFloat>
        <Box
          gap={16}
          padding={20}
          borderTopWidth={1}
          borderTopLeftRadius={20}
          borderTopRightRadius={20}
          borderColor="NEUTRAL.200"
        >
          <Box flexDirection="row" gap={12}>
            <CheckBox
              checked={isAccepted}
              onPress={() => setIsAccepted(!isAccepted)}
              accessibilityLabel={texts.tnc}
              testId={TestID.tnCCheckBox}
            />
            <Box flex={1}>
              <Text size="xsmall" color="NEUTRAL.700">
                {texts.tncTextInitial}
                <Text size="xsmall" style={{ color: PRIMARY[500] }}>
                  {texts.tnc}
                </Text>
                {texts.tncTextLast}
              </Text>
            </Box>
          </Box>
          <Button
            label={texts.continue}
            loading={loading}
            disabled={loading || number.length !== NUMBER_LENGTH || !isAccepted}
            onPress={sendOtp}
            testID={TestID.sendOtp}
            analyticsData={{ mobileNumber: number }}
            style={styles.button}
          />
        </Box>
      </BottomFloat>
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20, gap: 24 },
  button: { borderRadius: 12 },
});
