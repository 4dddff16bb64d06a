/*
 * Renders the switch for biometric sign-in and carries out the change when it is pressed. The
 * shown position comes from the store, not from the press, so it moves only once the store has
 * changed.
 */
import { useTranslation } from 'react-i18next';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { errors } from '#/core/errors';
import { useBankChange } from '#/core/hooks/useBankCall';
import { useStore } from '#/core/store';
import { rnBiometrics } from '#/platform/biometrics';
import { disableBiometrics, enableBiometrics } from '../biometricSignIn';
import { SettingSwitch } from '../SettingSwitch';

const { pages, channel, cta } = analyticsKeys;

/**
 * Rejects unless the sensor is available and the store marks this as a device; the caller's later
 * steps then don't run.
 */
async function requireSensor() {
  const { available } = await rnBiometrics.isSensorAvailable();
  if (!available || !useStore.getState().isDevice) throw new Error(errors.BiometricNotAvailableInDevice);
}

/** The switch for biometric sign-in. It is on only if such a sign-in would work. */
export function BiometricSwitch() {
  const { t } = useTranslation();
  const isOn = useStore(state => state.isBiometricsEnabled && Boolean(state.biometricToken));
  const { handleClickEvent } = useHandleAdobeEvents(pages.Security_And_Privacy, channel.More);

  // Reads the user at the time of the press. The sensor check comes before the analytics event, so
  // a refused attempt isn't counted as a click.
  const [change, isChanging] = useBankChange(async (turnOn: boolean) => {
    const { user } = useStore.getState();
    if (!user) return;
    const updateBiometrics = turnOn ? enableBiometrics : disableBiometrics;
    await requireSensor();
    if (turnOn) handleClickEvent(cta.Biometric);
    await updateBiometrics(user.id);
  });
  return <SettingSwitch label={t('auth.biometric')} isOn={isOn} isBusy={isChanging} onChange={change} />;
}
