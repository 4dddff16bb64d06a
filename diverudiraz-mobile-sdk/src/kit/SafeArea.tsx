import type { ReactNode } from 'react';
import type { StatusBarStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/packages/Box';
import type { ColorName } from '#/components/packages/theme';
import { colorOf, useLook } from '#/components/packages/theme';
import { StatusBarLook } from '#/components/StatusBarLook';
import { useIsOnline } from '#/core/useIsOnline';
import { ErrorType } from '../navigation/errors';
import { TestID } from '../settings/testIds';
import { ErrorView } from './ErrorView';

interface SafeAreaProps {
  children?: ReactNode;
  /** The screen's last request has failed. */
  apiError?: boolean;
  /** What the button then does. */
  retry?: () => void;
  loading?: boolean;
  statusBarStyle?: StatusBarStyle;
  statusBarColor?: ColorName;
  bottomBarColor?: ColorName;
  backgroundColor?: ColorName;
}

/** The frame of every screen. Offline, or when its request has failed, it says so in the content's place. */
export function SafeArea({
  children,
  apiError = false,
  retry = () => {},
  loading,
  statusBarStyle = 'light-content',
  statusBarColor = 'NEUTRAL.900',
  bottomBarColor = 'SHADES.DEFAULT',
  backgroundColor = 'NEUTRAL.900',
}: SafeAreaProps) {
  const { theme } = useLook();
  const isOnline = useIsOnline();
  const error = isOnline ? apiError && ErrorType.API : ErrorType.INTERNET;
  return (
    <>
      <StatusBarLook barStyle={statusBarStyle} />
      <SafeAreaView
        edges={['top']}
        style={{ backgroundColor: colorOf(theme, statusBarColor) }}
        testID={TestID.safeAreaTop}
      />
      <SafeAreaView
        edges={['bottom']}
        style={{ flex: 1, backgroundColor: colorOf(theme, bottomBarColor) }}
        testID={TestID.safeAreaBottom}
      >
        <Box flex={1} backgroundColor={backgroundColor} testID={TestID.safeAreaContainer}>
          {error ? <ErrorView type={error} retry={retry} loading={loading} /> : children}
        </Box>
      </SafeAreaView>
    </>
  );
}
