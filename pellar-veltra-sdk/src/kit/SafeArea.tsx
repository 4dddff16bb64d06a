import type { ReactNode } from 'react';
import type { StatusBarStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/packages/Box';
import { useLook } from '#/components/packages/theme';
import { StatusBarLook } from '#/components/StatusBarLook';
import { getTestIdProps, TestID } from '../settings/testIds';
import { type ErrorKind, ErrorPage } from './ErrorPage';
import { Loader } from './Loader';

export interface SafeAreaProps {
  statusBarStyle?: StatusBarStyle;
  statusBarColor?: string;
  bottomBarColor?: string;
  backgroundColor?: string;
  children?: ReactNode;
  /** Puts the error page in the content's place. */
  apiError?: boolean;
  errorType?: ErrorKind;
  /** What the button of the error page does. */
  retry?: () => void;
  disableLoading?: boolean;
  errorMessage?: string;
  errorButtonText?: string;
}

/** The frame of every screen. */
export function SafeArea({
  statusBarStyle = 'light-content',
  statusBarColor,
  bottomBarColor,
  backgroundColor,
  children,
  apiError = false,
  errorType,
  retry,
  disableLoading = false,
  errorMessage,
  errorButtonText,
}: SafeAreaProps) {
  const { NEUTRAL, SHADES } = useLook().theme.colors;
  return (
    <>
      <StatusBarLook barStyle={statusBarStyle} />
      <SafeAreaView
        edges={['top']}
        style={{ backgroundColor: statusBarColor ?? NEUTRAL[900] }}
        {...getTestIdProps(TestID.safeAreaTop)}
      />
      <SafeAreaView
        edges={['bottom']}
        style={{ flex: 1, backgroundColor: bottomBarColor ?? SHADES.DEFAULT }}
        {...getTestIdProps(TestID.safeAreaBottom)}
      >
        <Box
          flex={1}
          style={{ backgroundColor: backgroundColor ?? SHADES.DEFAULT }}
          {...getTestIdProps(TestID.safeAreaContainer)}
        >
          {apiError ? (
            <ErrorPage
              type={errorType}
              retry={retry}
              errorMessage={errorMessage}
              buttonText={errorButtonText}
            />
          ) : (
            children
          )}
        </Box>
        {!disableLoading && <Loader />}
      </SafeAreaView>
    </>
  );
}
