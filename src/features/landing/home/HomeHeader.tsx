import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Header } from '#/components/global/bars/Header';
import { GetUserAvatar } from '#/components/global/lists/GetUserAvatar';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useStore } from '#/core/store';
import { greetingLine } from '#/features/dashboard/greeting';
import { SearchIcon } from '#/icons';

const ids = testIds.homeScreen;

/** A greeting for customers and guests, with the search for funds. */
export function HomeHeader({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  return (
    <>
      <Header />
      <Box style={styles.bar}>
        <GetUserAvatar gender={user?.gender} width={scale(36)} height={scale(36)} />
        <Text
          variant="text14Medium"
          color="primaryText"
          numberOfLines={1}
          style={styles.greeting}
          {...testID(ids.home_header_user_name)}
        >
          {greetingLine(t('common.hey'), user?.shortName)}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('common.search')}
          hitSlop={10}
          onPress={onPress}
          {...testID(ids.home_header_search_icon)}
        >
          <SearchIcon />
        </TouchableOpacity>
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: scale(10),
    backgroundColor: colors.mainBackground,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.inactiveBorder,
  },
  greeting: { flex: 1 },
});
