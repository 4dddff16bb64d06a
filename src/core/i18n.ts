import i18next, { type BackendModule, type ParseKeys } from 'i18next';
import { initReactI18next, useTranslation } from 'react-i18next';
import { setPageLanguage } from '#/platform/pageLanguage';
import { en } from '#/translations/en';

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: typeof en;
    nsSeparator: false;
    // The texts' types are plain strings: there are no placeholders to be found in them.
    parseInterpolation: false;
  }
}

/** The path of a text: "common.error.403". Another one doesn't compile. */
export type TextKey = ParseKeys;

interface LanguageSet {
  translation: object;
}

const NAMESPACE = 'translation';

/** English is there from the start; the others load when they are first needed. */
const sets: Record<string, () => Promise<LanguageSet>> = {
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

/** The vendor's Hindi, which takes the place of the app's own. */
export const vendorHindi = {
  hi: async () => (await import('./hindi')).hi_lingvoa,
};

/** The texts of a language; when its set was replaced while it loaded, those of the new one. */
async function loadTexts(code: string): Promise<object> {
  const load = sets[code];
  const { translation } = await load();
  return load === sets[code] ? translation : loadTexts(code);
}

const lazySets: BackendModule = {
  type: 'backend',
  init: () => {},
  read: (code, _namespace, done) => {
    if (!sets[code]) return done(null, {});
    loadTexts(code).then(
      texts => done(null, texts as never),
      error => done(error, false),
    );
  },
};

export const appI18n = i18next.createInstance();

appI18n
  .use(lazySets)
  .use(initReactI18next)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    resources: { en: { ...en } },
    partialBundledLanguages: true,
    initAsync: false,
    // A language leaves a text empty where it has nothing to say.
    returnEmptyString: true,
    // A colon belongs to the text: "https://…".
    nsSeparator: false,
    interpolation: { escapeValue: false, nestingPrefix: '\u0000' },
    react: { useSuspense: false },
  });

appI18n.on('languageChanged', setPageLanguage);

/** The text of a key in the current language. What is no key (a server's message, a ready text) comes back as it is. */
export function textOf(keyOrText: string): string {
  const isKey = appI18n.exists(keyOrText, { returnObjects: false });
  return isKey ? appI18n.t(keyOrText as TextKey) : keyOrText;
}

/** `textOf` for components: they draw again when the language changes. */
export function useTextOf(): typeof textOf {
  const { t, i18n } = useTranslation();
  return text => (i18n.exists(text, { returnObjects: false }) ? t(text as TextKey) : text);
}

/** Takes other sets for some languages, whole: what a new set lacks shows in English. */
export async function replaceLanguageResources(replacements: typeof sets) {
  Object.assign(sets, replacements);
  for (const code of Object.keys(replacements)) {
    if (!appI18n.hasResourceBundle(code, NAMESPACE)) continue;
    const texts = await loadTexts(code);
    appI18n.removeResourceBundle(code, NAMESPACE);
    appI18n.addResourceBundle(code, NAMESPACE, texts);
    if (appI18n.language === code) await appI18n.changeLanguage(code);
  }
}

/** The back-end's own names for some languages. */
const REQUEST_CODES: Record<string, string> = { hi: 'hi_lv', bn: 'be', ml: 'mal', mr: 'mar', pa: 'pun' };

export function getUpdatedLangHeaders() {
  const code = REQUEST_CODES[appI18n.language] ?? appI18n.language;
  return { 'Accept-Language': code, locale: code };
}
