import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageHeaderIconButton } from '#/components/global/bars/PageHeader';
import { ScrollSeparator } from '#/components/global/bars/ScrollSeparator';
import { globalTimeDelay } from '#/components/global/globalTimeDelay';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { changeAppLanguage } from '#/core/i18n/language';
import { goHome, useNavigationType } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { ConfirmButton } from './ConfirmButton';
import { LanguageTiles } from './LanguageTiles';

const ids = testIds.langChangeModalKey;

interface PreferredLanguageModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Changes the app's language, then opens the Discover tab. */
export function PreferredLanguageModal({ isVisible, onClose }: PreferredLanguageModalProps) {
  const { t } = useTranslation();
  const appLang = useStore(state => state.appLang);
  const navigation = useNavigationType();
  const isFocused = useIsFocused();
  const [selectedLang, setSelectedLang] = useState(appLang);
  const [isLanguageUpdating, setIsLanguageUpdating] = useState(false);
  // A choice that wasn't confirmed is remembered until the customer leaves the tab.
  useEffect(() => {
    if (isFocused) setSelectedLang(appLang);
  }, [appLang, isFocused]);

  const confirm = () => {
    setIsLanguageUpdating(true);
    changeAppLanguage(selectedLang, () => {
      useStore.getState().setAppLanguage(selectedLang);
      onClose();
      globalTimeDelay(() => {
        setIsLanguageUpdating(false);
        // By now the sheet has closed, and the customer may have moved on.
        if (navigation.isFocused()) goHome();
      });
    });
  };

  return (
    <ScrollableSwipeableModal
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      handleBackButton={onClose}
      swipeDirection="down"
      isDraggedByTop
      fullWidth
      topPaddingNone
      backdropColor={colors.blurBlackOpacity}
      backdropOpacity={0.5}
      showsVerticalScrollIndicator
      header={
        <Box style={styles.header}>
          <PageHeaderIconButton icon="arrow-left" color="primaryColorDark" onPress={onClose} />
          <Text
            accessibilityRole="header"
            variant="text18SB"
            color="primaryColorDark"
            style={styles.title}
            {...testID(ids.select_prefered_lang_title)}
          >
            {t('only_english.select_prefered_lang')}
          </Text>
        </Box>
      }
      footer={
        <>
          <ScrollSeparator />
          <Box paddingHorizontal="pageSpacing">
            <ConfirmButton
              buttonDescription="only_english.select_lang_disclaimer"
              buttonLabel="common.confirm"
              buttonKey={ids.languageApplyBtn}
              onLanguageChange={confirm}
              isLanguageUpdating={isLanguageUpdating}
            />
          </Box>
        </>
      }
    >
      <Box paddingVertical="spacing20">
        <LanguageTiles
          selectedLang={selectedLang}
          onLanguageChange={setSelectedLang}
          isLanguageUpdating={isLanguageUpdating}
        />
      </Box>
    </ScrollableSwipeableModal>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing10,
    paddingTop: spacing.spacing32,
    paddingBottom: spacing.spacing20,
    paddingHorizontal: spacing.spacing20,
  },
  title: { flexShrink: 1 },
});
