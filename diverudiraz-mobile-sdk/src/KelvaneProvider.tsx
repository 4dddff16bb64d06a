import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { SdkProvider } from './SdkContext';
import { store } from './store/store';

type KelvaneProviderProps = Partial<ComponentProps<typeof SdkProvider>>;

/** Gives what is drawn in it the passbook's store and theme. Members of the kit need it wherever they stand. */
export const KelvaneProvider = ({ userContext = {}, children, ...look }: KelvaneProviderProps) => (
  <SdkProvider userContext={userContext} {...look}>
    <Provider store={store}>{children}</Provider>
  </SdkProvider>
);
