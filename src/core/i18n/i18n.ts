import i18next, { type BackendModule, type ParseKeys } from 'i18next';
import { initReactI18next, useTranslation } from 'react-i18next';
import { setPageLanguage } from '#/platform/pageLanguage';
import { en } from '#/translations/en';

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: typeof en;
    nsSeparator: false;
    // In these types the texts are plain strings, without placeholders to check.
    parseInterpolation: false;
  }
}

/** The path of a text: "common.error.403". The compiler refuses one that doesn't exist. */
export type TextKey = ParseKeys;

interface LanguageSet {
  translation: object;
}

const NAMESPACE = 'translation';

/** English is there from the start. The other languages are lazy-loaded when they are first needed. */
const loaders: Record<string, () => Promise<LanguageSet>> = {
  hi: async () => (await import('./hindi')).hi,
  bn: async () => (await import('#/translations/bn')).bn,
  gu: async () => (await import('#/translations/gu')).gu,
  kn: async () => (await import('#/translations/kn')).kn,
  ml: async () => (await import('#/translations/ml')).ml,
  mr: async () => (await import('#/translations/mr')).mr,
  pa: async () => (await import('#/translations/pa')).pa,
  ta: async () => (await import('#/translations/ta')).ta,
  te: async () => (await import('#/translations/te')).te,
};

/** The vendor's Hindi, which replaces the app's own at start-up. */
export const vendorHindi = {
  hi: async () => (await import('./hindi')).hi_lingvoa,
};

/** Loads the texts of a language. If its set is replaced meanwhile, returns the new ones. */
async function loadTexts(code: string): Promise<object> {
  const load = loaders[code];
  const { translation } = await load();
  return load === loaders[code] ? translation : loadTexts(code);
}

const lazyBackend: BackendModule = {
  type: 'backend',
  init: () => {},
  read: (code, _namespace, done) => {
    if (!loaders[code]) return done(null, {});
    loadTexts(code).then(
      texts => done(null, texts as never),
      error => done(error, false),
    );
  },
};

export const appI18n = i18next.createInstance();

appI18n
  .use(lazyBackend)
  .use(initReactI18next)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    resources: { en: { ...en } },
    partialBundledLanguages: true,
    initAsync: false,
    // A translation may leave a text empty on purpose.
    returnEmptyString: true,
    // A colon belongs to the text: "https://…".
    nsSeparator: false,
    interpolation: { escapeValue: false, nestingPrefix: '\u0000' },
    react: { useSuspense: false },
  });

appI18n.on('languageChanged', setPageLanguage);

/**
 * Translates a key into the current language. Anything that isn't a key, such as a message from the bank, is returned
 * unchanged.
 */
export function translateIfKey(keyOrText: string): string {
  const isKey = appI18n.exists(keyOrText, { returnObjects: false });
  return isKey ? appI18n.t(keyOrText as TextKey) : keyOrText;
}

/** `translateIfKey` for components: they re-render when the language changes. */
export function useTranslateIfKey(): typeof translateIfKey {
  const { t, i18n } = useTranslation();
  return text => (i18n.exists(text, { returnObjects: false }) ? t(text as TextKey) : text);
}

/** Replaces whole languages. Texts that a new set lacks show in English. */
export async function replaceLanguageResources(replacements: typeof loaders) {
  Object.assign(loaders, replacements);
  for (const code of Object.keys(replacements)) {
    if (!appI18n.hasResourceBundle(code, NAMESPACE)) continue;
    const texts = await loadTexts(code);
    appI18n.removeResourceBundle(code, NAMESPACE);
    appI18n.addResourceBundle(code, NAMESPACE, texts);
    if (appI18n.language === code) await appI18n.changeLanguage(code);
  }
}

/** The back-end's own codes for some languages. */
const REQUEST_CODES: Record<string, string> = { hi: 'hi_lv', bn: 'be', ml: 'mal', mr: 'mar', pa: 'pun' };

export function getUpdatedLangHeaders() {
  const code = REQUEST_CODES[appI18n.language] ?? appI18n.language;
  return { 'Accept-Language': code, locale: code };
}
