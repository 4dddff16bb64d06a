import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { SdkProvider } from './SdkContext';
import { store } from './store/store';

type KelvaneProviderProps = Partial<ComponentProps<typeof SdkProvider>>;

/** Provides the passbook's store and theme. Components of the kit only work inside it. */
export const KelvaneProvider = ({ userContext = {}, children, ...providerProps }: KelvaneProviderProps) => (
  <SdkProvider userContext={userContext} {...providerProps}>
    <Provider store={store}>{children}</Provider>
  </SdkProvider>
);
