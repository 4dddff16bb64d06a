import { useRoute } from '@react-navigation/native';
import { ScreenLayout, stackOptions } from '#/components/global/journeyNavigator';
import { createStack } from '#/components/stack/stack';
import { PackageStackLayout, useHostRoute } from '#/core/packages/packageNavigation';
import { ErrorBoundary } from './kit/ErrorBoundary';
import { getSdkScreens } from './navigation/getSdkScreens';
import { Navigation } from './navigation/Navigation';
import routes from './navigation/routes';
import { SocketWrapper } from './session/SocketWrapper';
import { AppProvider, type HostContext } from './state/AppContext';
import { SdkProvider, type SdkProviderProps } from './state/SdkContext';

/** The parameters of the package's route. */
export interface PellarSdkParams extends SdkProviderProps {
  context?: HostContext;
}

const Stack = createStack();

/**
 * The account-aggregator consent, in which a customer adds accounts. The app that opens it renders this component on a
 * route of its own.
 */
export function PellarSdkStack() {
  const { context, ...providerProps } = (useRoute().params ?? {}) as PellarSdkParams;
  useHostRoute(Navigation);
  return (
    <SdkProvider {...providerProps}>
      <AppProvider context={context}>
        <ErrorBoundary>
          <SocketWrapper>
            <Stack.Navigator
              initialRouteName={routes.MOBILE_NUMBER}
              screenOptions={stackOptions}
              screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
              layout={({ navigation, children }) => (
                <PackageStackLayout packageNavigation={Navigation} handle={navigation}>
                  {children}
                </PackageStackLayout>
              )}
            >
              {getSdkScreens().map(({ name, screen }) => (
                <Stack.Screen key={name} name={name} getComponent={screen} />
              ))}
            </Stack.Navigator>
          </SocketWrapper>
        </ErrorBoundary>
      </AppProvider>
    </SdkProvider>
  );
}
