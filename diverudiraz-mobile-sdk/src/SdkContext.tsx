import { createContext, type ReactNode, use, useState } from 'react';
import { type PartialTheme, SdkThemeContext, Theme } from '#/components/packages/theme';
import { deepMerge } from './format/deepMerge';

/** The customer, as the app that opens the passbook knows them. */
export interface UserContext {
  mobileNumber?: string;
  /** Signs on customers who come from a channel other than "WEALTH". */
  authCode?: string;
  channel?: string;
  deviceId?: string;
  fcmToken?: string;
  /** The app's own session, from which the passbook's session is created. */
  tokenData?: { token?: string };
  pan?: string;
  deeplink?: object;
  veltraDematAccountExists?: boolean;
}

interface SdkContextValue {
  theme: Theme;
  userContext: UserContext;
  language?: string;
}

/** Has defaults, because the passbook's banners also appear on the app's own screens, outside the provider. */
export const SdkContext = createContext<SdkContextValue>({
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

/** The passbook doesn't scale its sizes to the screen. */
const scale = (size: number) => size;

interface SdkProviderProps {
  userContext: UserContext;
  theme?: PartialTheme;
  language?: string;
  children: ReactNode;
}

export function SdkProvider({ userContext, theme: themeOverrides, language, children }: SdkProviderProps) {
  const [theme] = useState(() => deepMerge(Theme, themeOverrides));
  return (
    <SdkContext value={{ theme, userContext, language }}>
      <SdkThemeContext value={{ theme, scale }}>{children}</SdkThemeContext>
    </SdkContext>
  );
}
