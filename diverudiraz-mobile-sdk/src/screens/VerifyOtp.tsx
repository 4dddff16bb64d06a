import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { useCountdown } from '#/core/hooks/useCountdown';
import { useOnChange } from '#/core/hooks/useOnChange';
import { pastedCode } from '#/core/validation/pastedCode';
import { KeyboardAwareScrollView } from '#/platform/keyboard';
import { screenEvent } from '../events/events';
import { maskMobileNumber } from '../format/texts';
import { BottomFloat } from '../kit/bars/BottomFloat';
import { OnboardingHeader } from '../kit/bars/OnboardingHeader';
import { Button } from '../kit/buttons/Button';
import { Input } from '../kit/fields/Input';
import { SafeArea } from '../kit/SafeArea';
import { Screens } from '../navigation/Screens';
import { initConsentAndNavigateToPellar } from '../session/openConsent';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';
import { generateOtp, resetVerifyOtpStatus, verifyOtp } from '../store/user';

const OTP_LENGTH = 6;
const RESEND_DELAY = 30;
const MAX_RESENDS = 3;
/** The height of the button and an error message between the field and the keyboard. */
const FOOTER_HEIGHT = 130;

/** Asks for the code that was sent to the customer's number, then opens the consent journey. */
export function VerifyOtp() {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { theme } = useSdkTheme();
  const { mobileNumber, countryCode, verifyOtpStatus } = useAppSelector(state => state.user);
  const [otp, setOtp] = useState('');
  const { left: secondsLeft, restart } = useCountdown(RESEND_DELAY);
  const [resends, setResends] = useState(0);
  const { loading, error, success, isRefused = false } = verifyOtpStatus;
  const isResendLimitReached = resends >= MAX_RESENDS;

  useEffect(() => {
    screenEvent(Screens.VERIFY_OTP);
    dispatch(resetVerifyOtpStatus());
  }, []);
  useOnChange(success, () => {
    if (!success) return;
    dispatch(resetVerifyOtpStatus());
    initConsentAndNavigateToPellar({ theme, signedInUser: false });
  });

  // Not while a code is being checked: a reset would drop the answer, and a code can only be used once.
  const clearError = () => {
    if (error && !loading) dispatch(resetVerifyOtpStatus());
  };
  const changeOtp = (text: string) => {
    setOtp(pastedCode(text, otp, OTP_LENGTH) ?? text);
    clearError();
  };
  const confirm = () => void dispatch(verifyOtp(otp));
  const resend = () => {
    if (secondsLeft > 0 || isResendLimitReached) return;
    setResends(resends + 1);
    restart();
    clearError();
    dispatch(generateOtp());
  };
  return (
    <SafeArea
      statusBarColor="SHADES.DEFAULT"
      statusBarStyle="dark-content"
      backgroundColor="SHADES.DEFAULT"
      apiError={error && !isRefused}
      loading={loading}
      retry={confirm}
    >
      <OnboardingHeader />
      <KeyboardAwareScrollView bottomOffset={FOOTER_HEIGHT} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" font="semibold" size="h5">
          {texts.enterOtp}
        </Text>
        <Text color="NEUTRAL.600">{`${texts.sentOtp} ${countryCode} ${maskMobileNumber(mobileNumber)}`}</Text>
        <Input
          value={otp}
          onChangeText={changeOtp}
          label={texts.otp}
          placeholder={texts.enterOtp}
          keyboardType="phone-pad"
          autoComplete="one-time-code"
          isError={isRefused}
          errorMessage={texts.invalidOtp}
          testID={TestID.enterOtp}
          containerStyle={{ marginTop: 12 }}
        />
        <Pressable
          accessibilityRole="button"
          hitSlop={8}
          onPress={resend}
          {...getTestIdProps(TestID.resendOtp)}
        >
          <Text
            font="semibold"
            color={secondsLeft > 0 || isResendLimitReached ? 'NEUTRAL.500' : 'PRIMARY.500'}
          >
            {texts.resendOtp}
            {secondsLeft > 0 && (
              <>
                {` ${texts.in} `}
                <Text font="semibold" color="NEUTRAL.900">
                  {`${secondsLeft}${texts.seconds}`}
                </Text>
              </>
            )}
          </Text>
        </Pressable>
        <Text size="xsmall" color="NEUTRAL.500">
          {isResendLimitReached ? texts.maxAttemptsReached : texts.maxAttempts}
        </Text>
      </KeyboardAwareScrollView>
      <BottomFloat>
        <Box padding={20}>
          <Button
            label={texts.confirm}
            loading={loading}
            disabled={loading || otp.length !== OTP_LENGTH}
            onPress={confirm}
            testID={TestID.verifyOtp}
          />
        </Box>
      </BottomFloat>
    </SafeArea>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 20, gap: 12 } });
