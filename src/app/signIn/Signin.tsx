import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageLoader } from '#/components/global/PageLoader';
import { PinValidationCode } from '#/components/global/PinValidationCode';
import { SafeArea } from '#/components/global/SafeArea';
import { Text } from '#/components/global/Text';
import { cacheService, localAuthKeys } from '#/core/cache';
import { bodyOf } from '#/core/http/bodyOf';
import { navigate } from '#/core/navigation';
import { fetchUserDetailsByToken, loginWithMpin } from '#/core/session/session';
import { setSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';

async function signIn(mpin: string) {
  const deviceUniqueId = (await cacheService.get<string>(localAuthKeys.deviceUniqueId)) ?? '';
  const { appAccessToken, appRefreshToken } = bodyOf(await loginWithMpin({ mpin, deviceUniqueId }));
  await cacheService.set(localAuthKeys.token, appAccessToken);
  await cacheService.set(localAuthKeys.refreshToken, appRefreshToken);
  await cacheService.set(localAuthKeys.mpinSetup, true);
  useStore.getState().setUser(bodyOf(await fetchUserDetailsByToken()));
}

/** Signing in again with the MPIN. */
export function Signin() {
  const { t } = useTranslation();
  const [mpin, setMpin] = useState('');
  const [signingIn, setSigningIn] = useState(false);
  const [name, setName] = useState('');

  useEffect(() => {
    cacheService.get<string>(localAuthKeys.shortName).then(shortName => setName(shortName ?? ''));
  }, []);

  const change = async (digits: string) => {
    setMpin(digits);
    if (digits.length < 4) return;
    setSigningIn(true);
    try {
      await signIn(digits);
      setSessionState('signedIn');
      navigate('landing', { screen: 'dashboard' });
    } catch (error) {
      showErrorToast((error as Error).message);
    }
    setMpin('');
    setSigningIn(false);
  };

  if (signingIn) return <PageLoader />;
  return (
    <SafeArea flex={1} backgroundColor="primaryColorDark" alignItems="center" justifyContent="center">
      <Text variant="text16M" color="mPinTitleText">
        {name}
      </Text>
      <Text variant="text20B" color="whiteText" marginTop="spacing8">
        {t('login.enter_mpin')}
      </Text>
      <PinValidationCode value={mpin} setValue={change} isFromMpinScreen contextMenuHidden />
    </SafeArea>
  );
}
