/*
 * Gives the components below it the merged theme, the texts and the bank's settings. Texts and
 * settings start from the built-in defaults and live in the provider's state, so whoever calls a
 * setter from the context replaces them for all readers. The text lookup reads the same context,
 * so new texts reach its users with the next render.
 */
import { createContext, type ReactNode, use, useState } from 'react';
import { type PartialTheme, SdkThemeContext, Theme } from '#/components/packages/theme';
import type { Infer } from '#/core/schema';
import type { CommonMisc } from '../backend/calls';
import { chooseEnvironment } from '../settings/config';
import { scale } from '../settings/scale';
import { strings } from '../settings/strings';
import { deepMerge } from './deepMerge';

/** The bank's settings for the package. */
export type Settings = Infer<typeof CommonMisc>;

const defaults = {
  translations: strings as Record<string, string>,
  commonMisc: {
    features: { topBankDiscovery: false, equitiesLive: false },
    topBanks: ['VELTRA-FIP', 'ICICI-FIP'],
  } as Settings,
};

/** The package's theme, texts and settings. */
export const SdkContext = createContext({
  ...defaults,
  theme: Theme,
  language: 'en' as string | undefined,
  cugUser: false,
  // Without a provider, readers get the defaults and these setters do nothing.
  setTranslations: (_: Record<string, string>) => {},
  setCommonMisc: (_: Settings) => {},
});

export interface SdkProviderProps {
  theme?: PartialTheme;
  language?: string;
  environment?: string;
  cugUser?: boolean;
}

export function SdkProvider({
  theme: themeOverrides,
  language,
  environment,
  cugUser = false,
  children,
}: SdkProviderProps & { children: ReactNode }) {
  // Called while rendering, not in an effect, so it has run before the children render.
  chooseEnvironment(environment);
  const [translations, setTranslations] = useState(defaults.translations);
  const [commonMisc, setCommonMisc] = useState(defaults.commonMisc);
  const theme = deepMerge(Theme, themeOverrides);
  return (
    <SdkContext
      value={{ theme, language, translations, setTranslations, commonMisc, setCommonMisc, cugUser }}
    >
      <SdkThemeContext value={{ theme, scale }}>{children}</SdkThemeContext>
    </SdkContext>
  );
}

export const useSdkContext = () => use(SdkContext);

export type Translate = (key: string, values?: Record<string, string | number>) => string;

/** Returns a function that looks up texts. A key without a text is returned as it is. */
export function useTranslations(): Translate {
  const { translations } = useSdkContext();
  return (key, values = {}) => {
    // An empty text counts as missing, too.
    let text = translations[key] || key;
    // A function as replacement keeps patterns such as `$&` in a value literal.
    for (const [name, value] of Object.entries(values))
      text = text.replaceAll(`{${name}}`, () => String(value));
    return text;
  };
}
