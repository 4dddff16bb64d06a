import { createContext, type ReactNode, use, useState } from 'react';
import { type PartialTheme, SdkThemeContext, Theme } from '#/components/packages/theme';
import { deepMerge } from './format/deepMerge';

/** The customer, as the app that opens the passbook knows them. */
export interface UserContext {
  mobileNumber?: string;
  /** For customers from other channels than "WEALTH": signs them on. */
  authCode?: string;
  channel?: string;
  deviceId?: string;
  fcmToken?: string;
  /** The app's own session, by which the passbook's begins. */
  tokenData?: { token?: string };
  pan?: string;
  deeplink?: object;
  veltraDematAccountExists?: boolean;
}

interface SdkLook {
  theme: Theme;
  userContext: UserContext;
  language?: string;
}

/** Has defaults, because the passbook's banners also stand on the app's own screens, outside the provider. */
export const SdkContext = createContext<SdkLook>({
  theme: Theme,
  userContext: {
    mobileNumber: '',
    channel: '',
    deviceId: '',
    fcmToken: '',
    authCode: '',
    tokenData: {},
    veltraDematAccountExists: false,
  },
  language: 'en',
});

export const useSdkContext = () => use(SdkContext);

/** The passbook's layout unit is the screen's own. */
const scale = (size: number) => size;

interface SdkProviderProps {
  userContext: UserContext;
  theme?: PartialTheme;
  language?: string;
  children: ReactNode;
}

export function SdkProvider({ userContext, theme: own, language, children }: SdkProviderProps) {
  const [theme] = useState(() => deepMerge(Theme, own));
  return (
    <SdkContext value={{ theme, userContext, language }}>
      <SdkThemeContext value={{ theme, scale }}>{children}</SdkThemeContext>
    </SdkContext>
  );
}
