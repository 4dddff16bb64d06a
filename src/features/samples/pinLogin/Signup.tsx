import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { AlternativeOptionDivider } from '#/components/global/layout/AlternativeOptionDivider';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import { AppleLogo, FacebookIcon, GoogleIcon } from '#/icons';
import { AuthHeader } from '../AuthHeader';
import { Heading } from '../Heading';
import { PhoneNumberInput } from './PhoneNumberInput';

const ACCOUNTS = [
  { name: 'Google', Logo: GoogleIcon },
  { name: 'Facebook', Logo: FacebookIcon },
  { name: 'Apple', Logo: AppleLogo },
];

export function Signup() {
  const { t } = useTranslation();
  return (
    <ScreenFrame
      header={<AuthHeader showProgress />}
      footer={
        <>
          <Text variant="text12" color="greyText" textAlign="center">
            {t('auth.accept_t_c')}
            <Text variant="text12" color="primaryText">
              {t('auth.tc')}
            </Text>
            {t('auth.and')}
            <Text variant="text12" color="primaryText">
              {t('common.privacy_policy')}
            </Text>
          </Text>
          <Button size="large" label={t('home.continue')} />
        </>
      }
    >
      <Heading title={t('auth.enter_mobile')} text={t('auth.enter_number_link')} />
      <PhoneNumberInput />
      <AlternativeOptionDivider labelWidth={110}>{t('auth.or_sign_up')}</AlternativeOptionDivider>
      <Box flexDirection="row" justifyContent="center" gap={20}>
        {ACCOUNTS.map(({ name, Logo }) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="button"
            accessibilityLabel={name}
            style={styles.account}
          >
            <Logo />
          </TouchableOpacity>
        ))}
      </Box>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="center" marginTop="spacing24">
        <Text variant="text14" color="greyText">
          {t('auth.have_account')}
        </Text>
        <ClickableText variant="text14SB" color="primaryColor">
          {t('auth.login_here')}
        </ClickableText>
      </Box>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  account: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(40),
    height: scale(40),
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.whiteText,
    boxShadow: '0 2px 6px rgba(8, 23, 58, 0.15)',
  },
});
