import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/global/Box';
import { Header } from '#/components/global/bars/Header';
import { globalTimeDelay } from '#/components/global/globalTimeDelay';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { cacheService, localAuthKeys } from '#/core/cache';
import { changeAppLanguage, getLanguageGreetData } from '#/core/language';
import { useParams } from '#/core/navigation';
import { useStore } from '#/core/store';
import { ConfirmButton } from '#/features/onboarding/ConfirmButton';
import { SignUpHeaderLogo } from '#/icons';
import { LanguageTiles } from './LanguageTiles';

const ids = testIds.langChangeModalKey;

/** Asks once on each phone which language the app shall speak, then goes on with what the customer was doing. */
export function ChooseLanguage() {
  const { i18n } = useTranslation();
  const { nextStepOnContinue } = useParams<'choose_language'>();
  const { bottom } = useSafeAreaInsets();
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
    <Box style={[styles.screen, { paddingBottom: bottom + scale(20) }]}>
      <Header />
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
      <ScrollView style={styles.tiles} contentContainerStyle={styles.lastTile}>
        <LanguageTiles
          isOnboardScreen
          selectedLang={selectedLang}
          onLanguageChange={setSelectedLang}
          isLanguageUpdating={isLanguageUpdating}
        />
      </ScrollView>
      <ConfirmButton
        buttonDescription="only_english.select_lang_disclaimer"
        buttonLabel="common.confirm"
        buttonKey={ids.languageApplyBtn}
        onLanguageChange={confirm}
        isLanguageUpdating={isLanguageUpdating}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
  logo: { marginTop: scale(28), marginHorizontal: spacing.spacing20 },
  tiles: { flex: 1 },
  lastTile: { paddingBottom: spacing.spacing20 },
});
