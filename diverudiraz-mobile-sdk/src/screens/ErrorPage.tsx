import { useSdkTheme } from '#/components/packages/theme';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { ErrorView } from '../kit/notices/ErrorView';
import { ErrorType } from '../navigation/errors';
import { Navigation } from '../navigation/Navigation';
import { useScreenParams } from '../navigation/Screens';

/** Shown if the passbook can't start, or when its session is over. */
export function ErrorPage() {
  const { type } = useScreenParams<'sdk_error'>();
  const { SHADES } = useSdkTheme().theme.colors;
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: SHADES.DEFAULT }}>
      <ErrorView type={type ?? ErrorType.API} retry={Navigation.back} button={type && 'goBack'} />
    </SafeAreaView>
  );
}
