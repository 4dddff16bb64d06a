import { DeviceEventEmitter, Linking } from 'react-native';
import { useSdkTheme } from '#/components/packages/theme';
import { isAndroid } from '#/platform/build';
import { openWifiSettings } from '#/platform/wifiSettings';
import { ErrorConfig, type ErrorType } from '../navigation/errors';
import { Navigation } from '../navigation/Navigation';
import type { StringKey } from '../settings/strings';
import { TestID } from '../settings/testIds';
import { useTranslations } from '../store/hooks';
import { getIcons } from './icons';
import { Message } from './Message';

interface ErrorViewProps {
  type: ErrorType;
  retry: () => void;
  /** Leads back, where the view's own button doesn't: an iPhone has no Back. */
  onBack?: () => void;
  loading?: boolean;
  /** In place of the kind's own. */
  button?: StringKey;
}

/** The passbook closes first: the app then shows its sign-in. */
function endSession() {
  Navigation.back();
  DeviceEventEmitter.emit('kelvaneExit', { sessionExpired: true });
}

/** What stands in a screen's place when it can't go on, with the customer's way out. */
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
