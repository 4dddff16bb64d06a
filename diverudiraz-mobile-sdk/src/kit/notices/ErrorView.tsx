import { DeviceEventEmitter, Linking } from 'react-native';
import { useSdkTheme } from '#/components/packages/theme';
import { isAndroid } from '#/platform/build';
import { openWifiSettings } from '#/platform/wifiSettings';
import { ErrorConfig, type ErrorType } from '../../navigation/errors';
import { Navigation } from '../../navigation/Navigation';
import type { StringKey } from '../../settings/strings';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { Message } from './Message';

interface ErrorViewProps {
  type: ErrorType;
  retry: () => void;
  /** Adds a button that goes back, for errors whose own button doesn't: iPhones have no Back button. */
  onBack?: () => void;
  loading?: boolean;
  /** Replaces the button text that this kind of error has. */
  button?: StringKey;
}

/** Closes the passbook, then has the app show its sign-in. */
function endSession() {
  Navigation.back();
  DeviceEventEmitter.emit('kelvaneExit', { sessionExpired: true });
}

/** Replaces a screen that can't go on, and offers the customer a way out. */
export function ErrorView({ type, retry, onBack, loading, button }: ErrorViewProps) {
  const texts = useTranslations();
  const config = ErrorConfig[type];
  const Picture = getIcons(useSdkTheme().theme.dark)[config.icon];
  const press = {
    internet: isAndroid ? openWifiSettings : () => void Linking.openSettings(),
    api: retry,
    maintainence: retry,
    sessionExpired: endSession,
    ssoCugExpired: Navigation.back,
  }[type];
  return (
    <Message
      testId={TestID.errorContainer}
      image={<Picture />}
      title={texts[config.title]}
      description={texts[config.description]}
      buttonLabel={texts[button ?? config.button]}
      onPress={press}
      onBack={onBack}
      loading={loading}
    />
  );
}
