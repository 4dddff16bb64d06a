import { useNavigation } from '@react-navigation/native';
import { SafeFrame, type SafeFrameProps } from '#/components/packages/SafeFrame';
import { useIsOnline } from '#/core/hooks/useIsOnline';
import { ErrorType } from '../navigation/errors';
import { ErrorView } from './notices/ErrorView';

interface SafeAreaProps extends SafeFrameProps {
  /** The screen's last request has failed. */
  apiError?: boolean;
  /** Called by the button that then shows. */
  retry?: () => void;
  loading?: boolean;
}

/**
 * The frame of every screen. While the phone is offline, or after the screen's request has failed, it shows an error
 * instead of the content.
 */
export function SafeArea({ children, apiError, retry = () => {}, loading, ...frame }: SafeAreaProps) {
  const isOnline = useIsOnline();
  const navigation = useNavigation();
  const error = isOnline ? apiError && ErrorType.API : ErrorType.INTERNET;
  return (
    <SafeFrame backgroundColor="NEUTRAL.900" {...frame}>
      {error ? (
        <ErrorView type={error} retry={retry} onBack={navigation.goBack} loading={loading} />
      ) : (
        children
      )}
    </SafeFrame>
  );
}
