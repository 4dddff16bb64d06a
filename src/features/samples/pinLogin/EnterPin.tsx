/*
 * Shows the entry of a PIN, with texts for logging out, a forgotten PIN and Face ID around it. The
 * header has the logout text in place of a back button. The digits live in this component and go
 * to `OTPInputs`, which reports changes through `setPin`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { OTPInputs } from '#/components/global/fields/OTPInputs';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';

export function EnterPin() {
  const { t } = useTranslation();
  // A string, so that leading zeros survive: 0042 would become 42 as a number. It is lost when the
  // screen unmounts.
  const [pin, setPin] = useState('');
  return (
    <ScreenFrame
      showBackButton={false}
      suffix={
        <ClickableText variant="text14SB" color="primaryColor">
          {t('login.logout')}
        </ClickableText>
      }
      suffixStyle={styles.logout}
      contentStyle={styles.middle}
      footer={
        <ClickableText variant="text14SB" color="primaryColor" textAlign="center">
          {t('login.use_face_id')}
        </ClickableText>
      }
    >
      <Text accessibilityRole="header" variant="text20SB" color="primaryText">
        {t('login.enter_pin')}
      </Text>
      <OTPInputs value={pin} setValue={setPin} />
      <ClickableText variant="text14SB" color="primaryColor">
        {t('login.forgot_pin')}
      </ClickableText>
    </ScreenFrame>
  );
}

/**
 * `auto` lets the box of the logout text grow with the translation, which can be longer in another
 * language.
 */
const styles = StyleSheet.create({
  logout: { width: 'auto' },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
