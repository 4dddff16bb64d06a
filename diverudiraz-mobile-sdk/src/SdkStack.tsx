import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScreenLayout, stackOptions } from '#/components/global/journeyNavigator';
import type { PartialTheme } from '#/components/packages/theme';
import { createStack } from '#/components/stack/stack';
import { PackageStackLayout, useHostRoute } from '#/core/packages/packageNavigation';
import { KelvaneProvider } from './KelvaneProvider';
import { ErrorBoundary } from './kit/notices/ErrorBoundary';
import { SdkWrapper } from './kit/SdkWrapper';
import { Navigation } from './navigation/Navigation';
import { Screens } from './navigation/Screens';
import { sdkScreens } from './navigation/sdkScreens';
import type { UserContext } from './SdkContext';

/** The parameters of the passbook's route. */
export interface SdkRouteParams {
  /** The customer's mobile number. */
  userId?: string;
  authCode?: string;
  channel?: string;
  /** Takes precedence over the three above. */
  ssoUserProfile?: UserContext;
  theme?: PartialTheme;
  language?: string;
}

const Stack = createStack();

/** The digital passbook. The app that opens it renders this component on a route of its own. */
export function SdkStack() {
  // Read once: a visit belongs to one customer, even if the route gets new parameters meanwhile.
  const [params] = useState((useRoute().params ?? {}) as SdkRouteParams);
  useHostRoute(Navigation);
  const { userId, authCode, channel, ssoUserProfile, theme, language } = params;
  return (
    <KelvaneProvider
      userContext={{ mobileNumber: userId, authCode, channel, ...ssoUserProfile }}
      theme={theme}
      language={language}
    >
      <ErrorBoundary>
        <SdkWrapper>
          <Stack.Navigator
            initialRouteName={Screens.SPLASH}
            screenOptions={stackOptions}
            screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
            layout={({ navigation, children }) => (
              <PackageStackLayout packageNavigation={Navigation} handle={navigation}>
                {children}
              </PackageStackLayout>
            )}
          >
            {Object.entries(sdkScreens).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
        </SdkWrapper>
      </ErrorBoundary>
    </KelvaneProvider>
  );
}
