import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Header } from '#/components/global/bars/Header';
import { globalTimeDelay } from '#/components/global/globalTimeDelay';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { cacheService, localAuthKeys } from '#/core/cache';
import { changeAppLanguage, getLanguageGreetData } from '#/core/i18n/language';
import { useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { SignUpHeaderLogo } from '#/icons';
import { ConfirmButton } from './ConfirmButton';
import { LanguageTiles } from './LanguageTiles';

const ids = testIds.langChangeModalKey;

/** Asks for the language, once on each phone. Then continues with the next step. */
export function ChooseLanguage() {
  const { i18n } = useTranslation();
  const { nextStepOnContinue } = useParams<'choose_language'>();
  const [selectedLang, setSelectedLang] = useState(i18n.language);
  const [isLanguageUpdating, setIsLanguageUpdating] = useState(false);
  const greeting = getLanguageGreetData(selectedLang);

  const confirm = () => {
    setIsLanguageUpdating(true);
    changeAppLanguage(selectedLang, () => {
      useStore.getState().setAppLanguage(selectedLang);
      globalTimeDelay(async () => {
        await cacheService.set(localAuthKeys.isChooseLanguageDisplayed, true);
        setIsLanguageUpdating(false);
        nextStepOnContinue?.();
      });
    });
  };

  return (
    <ScreenFrame
      header={<Header />}
      contentStyle={styles.content}
      footer={
        <ConfirmButton
          buttonDescription="only_english.select_lang_disclaimer"
          buttonLabel="common.confirm"
          buttonKey={ids.languageApplyBtn}
          onLanguageChange={confirm}
          isLanguageUpdating={isLanguageUpdating}
        />
      }
    >
      <SignUpHeaderLogo style={styles.logo} />
      <Text
        accessibilityRole="header"
        variant="text20B"
        textAlign="center"
        marginTop="spacing36"
        {...testID(ids.choose_lang_greet_title)}
      >
        {greeting?.greetTilte}
      </Text>
      <Text
        variant="text18"
        color="text_600"
        textAlign="center"
        marginTop="spacing4"
        marginBottom="spacing30"
        {...testID(ids.choose_lang_greet_sub_title)}
      >
        {greeting?.greetSubTitle}
      </Text>
      <LanguageTiles
        isOnboardScreen
        selectedLang={selectedLang}
        onLanguageChange={setSelectedLang}
        isLanguageUpdating={isLanguageUpdating}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  logo: { marginTop: scale(12), marginHorizontal: spacing.pageSpacing },
});
