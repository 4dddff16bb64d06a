import { type ComponentRef, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { Fonts } from '#/components/global/theme/fonts';
import { scale, scaleByWidth } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { SearchIcon } from '#/icons';
import { useSteadyCaret } from '#/platform/steadyCaret';

const ids = testIds.chatBotKey;

interface SearchBarProps {
  query: string;
  onQueryChange: (text: string) => void;
  onClear: () => void;
}

/** The search field for the customer's question. */
export function SearchBar({ query, onQueryChange, onClear }: SearchBarProps) {
  const { t } = useTranslation();
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const keepCaret = useSteadyCaret(input, query);
  const placeholder = t('chatBot.type_your_question_here');
  return (
    <Box style={styles.bar}>
      <SearchIcon width={20} height={20} color={colors.greyText} />
      <TextInput
        ref={input}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.lightPlaceHolder}
        value={query}
        onChange={keepCaret}
        onChangeText={onQueryChange}
        autoCapitalize="sentences"
        returnKeyType="search"
        style={styles.text}
        {...testID(ids.chat_bot_search_box)}
      />
      {query !== '' && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          onPress={onClear}
          {...testID(ids.chat_bot_clear_text_btn)}
        >
          <Text variant="text14SB" color="primaryColor" {...testID(ids.chat_bot_clear_text)}>
            {t('chatBot.clear')}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing10,
    paddingHorizontal: spacing.spacing16,
    marginTop: spacing.spacing16,
    marginHorizontal: spacing.pageSpacing,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: borderRadii.radius12,
  },
  text: {
    flex: 1,
    minWidth: 0,
    height: scaleByWidth(48),
    padding: 0,
    fontFamily: Fonts.regular,
    fontSize: scale(14),
    color: colors.primaryText,
  },
});
