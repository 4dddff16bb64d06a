import { en } from '#/translations/en';
import { cacheService, localAuthKeys } from '../cache';
import { useStore } from '../store';
import { appLangunages } from '../unused/language';
import { appI18n, getUpdatedLangHeaders, replaceLanguageResources, translateIfKey } from './i18n';
import {
  applyUserlangOnAppStart,
  changeAppLanguage,
  createLanguageOptions,
  getLanguageGreetData,
  updateSavedRiskProfileOnLanguageChange,
} from './language';

const set = (all: string) => async () => ({ translation: { common: { all } } });

afterEach(() => appI18n.changeLanguage('en'));

test.each([
  ['common.error.403', 'User not logged in!'],
  ['common', 'common'],
  ['Try again. See https://help.example', 'Try again. See https://help.example'],
  ['Hello $t(common.all)', 'Hello $t(common.all)'],
])('%s is shown as %s', (message, text) => expect(translateIfKey(message)).toBe(text));

test('a value is inserted into a text unchanged', () => {
  const link = 'https://bank.example/?a=1&b=$t(common.all)';
  expect(appI18n.t('common.i_accept_tc', { terms_n_condition_link: link })).toContain(`"${link}"`);
});

test('a text that is empty on purpose stays empty', () => expect(appI18n.t('auth.send_to')).toBe(''));

test('a language loads when it is chosen, is remembered, and falls back to English', async () => {
  await replaceLanguageResources({ gu: set('બધા') });
  await changeAppLanguage('gu');
  expect(appI18n.t('common.all')).toBe('બધા');
  expect(appI18n.t('common.left')).toBe('left');

  await appI18n.changeLanguage('en');
  const done = jest.fn();
  await applyUserlangOnAppStart(done);
  expect(done).toHaveBeenCalledWith('gu');
  expect(appI18n.language).toBe('gu');
});

test('without a choice, the language stays the same', async () => {
  await cacheService.remove(localAuthKeys.selectedAppLocale);
  const done = jest.fn();
  await applyUserlangOnAppStart(done);
  expect(done).not.toHaveBeenCalled();
});

test('a new set of texts replaces the old one completely, even while that is still loading', async () => {
  let finish = () => {};
  const slow = new Promise<void>(resolve => (finish = resolve));
  await replaceLanguageResources({
    ta: async () => {
      await slow;
      return set('own')();
    },
  });
  const switching = appI18n.changeLanguage('ta');
  await replaceLanguageResources({ ta: set('vendor') });
  finish();
  await switching;
  expect(appI18n.t('common.all')).toBe('vendor');

  await replaceLanguageResources({ ta: async () => ({ translation: {} }) });
  expect(appI18n.t('common.all')).toBe('All');
  expect(en.translation.common.all).toBe('All');
});

test.each([
  ['hi', 'hi_lv'],
  ['bn', 'be'],
  ['ml', 'mal'],
  ['mr', 'mar'],
  ['pa', 'pun'],
  ['kn', 'kn'],
  ['en', 'en'],
])('requests in %s ask for %s', async (code, requested) => {
  await appI18n.changeLanguage(code);
  expect(getUpdatedLangHeaders()).toEqual({ 'Accept-Language': requested, locale: requested });
});

test('a language has the same name everywhere', () => {
  const options = createLanguageOptions().map(({ value, label }) => ({ key: value, label }));
  expect(options).toEqual(expect.arrayContaining(Object.values(appLangunages)));
});

test('every language on offer has a greeting', () => {
  const codes = createLanguageOptions().map(option => option.value);
  expect(codes).toEqual(['en', 'hi', 'bn', 'gu', 'kn', 'ml', 'mr', 'pa', 'ta', 'te']);
  expect(codes.filter(code => !getLanguageGreetData(code)?.greetTilte)).toEqual([]);
});

test('the saved risk profile takes its name from the new language', () => {
  const { setSavedRiskProfile } = useStore.getState();
  setSavedRiskProfile({ id: 2, name: 'Moderate' });
  updateSavedRiskProfileOnLanguageChange([]);
  expect(useStore.getState().savedRiskProfile?.name).toBe('Moderate');
  updateSavedRiskProfileOnLanguageChange([{ id: 2, name: 'मध्यम' }]);
  expect(useStore.getState().savedRiskProfile?.name).toBe('मध्यम');
  updateSavedRiskProfileOnLanguageChange([{ id: 3, name: 'आक्रामक' }]);
  expect(useStore.getState().savedRiskProfile).toBeNull();
  // "No profile" is the same in every language.
  setSavedRiskProfile({ id: 0, name: '' });
  updateSavedRiskProfileOnLanguageChange([{ id: 3, name: 'आक्रामक' }]);
  expect(useStore.getState().savedRiskProfile?.id).toBe(0);
});
