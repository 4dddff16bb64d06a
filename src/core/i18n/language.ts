import { cacheService, localAuthKeys } from '../cache';
import { navigate } from '../navigation/navigation';
import { string } from '../schema';
import { useStore } from '../store';
import type { RiskProfile } from '../types';
import { appI18n } from './i18n';

export const EN = 'en';
export const HI = 'hi';

/** The name of each language in the language itself. */
export const EN_LANG = 'English';
export const HI_LANG = 'हिन्दी';
export const BN_LANG = 'বাংলা';
export const GU_LANG = 'ગુજરાતી';
export const KN_LANG = 'ಕನ್ನಡ';
export const TA_LANG = 'தமிழ்';
export const TE_LANG = 'తెలుగు';

const LANGUAGES = [
  {
    code: 'en',
    id: 'english',
    label: EN_LANG,
    subLabel: 'Hello, User!',
    greeting: 'Hello!',
    prompt: 'Choose your preferred language',
  },
  {
    code: 'hi',
    id: 'hindi',
    label: HI_LANG,
    subLabel: 'नमस्ते, उपयोगकर्ता (यूज़र)',
    greeting: 'नमस्ते 🙏!',
    prompt: 'अपनी पसंदीदा भाषा चुनें',
  },
  {
    code: 'bn',
    id: 'bengali',
    label: BN_LANG,
    subLabel: 'হ্যালো, ব্যবহারকারী',
    greeting: 'হ্যালো!',
    prompt: 'আপনার পছন্দের ভাষা বেছে নিন',
  },
  {
    code: 'gu',
    id: 'gujrati',
    label: GU_LANG,
    subLabel: 'નમસ્તે, ઉપયોગકર્તા (યૂઝર)',
    greeting: 'નમસ્તે!',
    prompt: 'તમારી પસંદગીની ભાષા પસંદ કરો',
  },
  {
    code: 'kn',
    id: 'kannad',
    label: KN_LANG,
    subLabel: 'ಹಲೋ, ಬಳಕೆದಾರ',
    greeting: 'ನಮಸ್ಕಾರ!',
    prompt: 'ನಿಮ್ಮ ಇಚ್ಛಿತ ಭಾಷೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ',
  },
  {
    code: 'ml',
    id: 'malayalam',
    label: 'മലയാളം',
    subLabel: 'പ്രിയപ്പെട്ട ഉപയോക്താവേ',
    greeting: 'ഹലോ!',
    prompt: 'നിങ്ങളുടെ ഇഷ്ടമുള്ള ഭാഷ തിരഞ്ഞെടുക്കൂ',
  },
  {
    code: 'mr',
    id: 'marathi',
    label: 'मराठी',
    subLabel: 'हेलो, युजर',
    greeting: 'नमस्कार!',
    prompt: 'आपली पसंतीची भाषा निवडा',
  },
  {
    code: 'pa',
    id: 'punjabi',
    label: 'ਪੰਜਾਬੀ',
    subLabel: 'ਹੈਲੋ, ਯੂਜ਼ਰ',
    greeting: 'ਸਤ ਸ੍ਰੀ ਅਕਾਲ!',
    prompt: 'ਆਪਣੀ ਮਨਪਸੰਦ ਭਾਸ਼ਾ ਚੁਣੋ',
  },
  {
    code: 'ta',
    id: 'tamil',
    label: TA_LANG,
    subLabel: 'வணக்கம், பயனர் அவர்களே',
    greeting: 'வணக்கம்!',
    prompt: 'நீங்கள் விரும்பும் மொழியைத் தேர்ந்தெடுக்கவும்',
  },
  {
    code: 'te',
    id: 'telugu',
    label: TE_LANG,
    subLabel: 'హలో, వినియోగదారుడా',
    greeting: 'హలో!',
    prompt: 'మీకు ఇష్టమైన భాషను ఎంచుకోండి',
  },
];

/** The languages to choose from, each with its test identifiers. */
export const createLanguageOptions = () =>
  LANGUAGES.map(({ code, id, label, subLabel }) => ({
    label,
    value: code,
    btnKey: `${id}_language_btn`,
    subLabel,
    labelKey: `${id}_language_label`,
    subLabelKey: `${id}_language_subLabel`,
    isVisible: true,
  }));

/** How the first-run screen asks for the language, in that language. */
export function getLanguageGreetData(code: string) {
  const language = LANGUAGES.find(entry => entry.code === code);
  return language && { greetTilte: language.greeting, greetSubTitle: language.prompt };
}

/** Switches the language, and stores the choice for later starts. */
export async function changeAppLanguage(code: string, done?: () => void) {
  await cacheService.set(localAuthKeys.selectedAppLocale, code);
  await appI18n.changeLanguage(code);
  done?.();
}

/** Restores the language that the customer chose, if they ever did. */
export async function applyUserlangOnAppStart(done: (code: string) => void) {
  const chosen = await cacheService.get(localAuthKeys.selectedAppLocale, string);
  // Another version of the app may have offered other languages.
  const code = LANGUAGES.find(language => language.code === chosen)?.code;
  if (!code) return;
  await appI18n.changeLanguage(code);
  done(code);
}

/** Shows the language selection before the next step, once per phone. */
export async function navigateToLanguageChange(nextStep: () => void) {
  if (await cacheService.get(localAuthKeys.isChooseLanguageDisplayed)) nextStep();
  else navigate('choose_language', { nextStepOnContinue: nextStep });
}

/** Translates the saved risk profile: takes its name from the list that was loaded in the new language. */
export function updateSavedRiskProfileOnLanguageChange(profiles?: RiskProfile[]) {
  const { savedRiskProfile, setSavedRiskProfile } = useStore.getState();
  if (!savedRiskProfile?.id || !profiles?.length) return;
  setSavedRiskProfile(profiles.find(profile => profile.id === savedRiskProfile.id) ?? null);
}
