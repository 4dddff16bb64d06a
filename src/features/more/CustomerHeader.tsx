import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageHeader, PageHeaderTitle } from '#/components/global/bars/PageHeader';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { getScreenWidth, scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { dropQueries } from '#/core/query/queryClient';
import type { AppUser } from '#/core/types';
import { reviewDetailsKey } from '#/features/account/queries';
import { SwitchOffIconWhite } from '#/icons';
import { MENU_CORNER } from './measures';

const { pages, channel, cta } = analyticsKeys;

interface CustomerHeaderProps {
  user: AppUser;
  onPressLogout: () => void;
}

/** The header of the menu, with the customer's name and the logout button. */
export function CustomerHeader({ user, onPressLogout }: CustomerHeaderProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.More, channel.More);
  const openDetails = () => {
    handleClickEvent(cta.Account_Detail);
    dropQueries(reviewDetailsKey(user.id));
    pushOnce('account_postLogin', { screen: 'account_details' });
  };
  const askToLogOut = () => {
    handleClickEvent(cta.Logout);
    onPressLogout();
  };
  return (
    <PageHeader
      background="primaryHeaderBg"
      color="mainBackground"
      showBackButton={false}
      headerStyle={styles.header}
      suffix={
        <>
          <SwitchOffIconWhite />
          <Text variant="text12M" color="casBg" numberOfLines={1} style={styles.logoutText}>
            {t('reports.logout')}
          </Text>
        </>
      }
      onPressSuffix={askToLogOut}
      suffixStyle={styles.logout}
    >
      <TouchableOpacity accessibilityRole="button" onPress={openDetails} style={styles.customer}>
        <PageHeaderTitle color="casBg">{user.shortName}</PageHeaderTitle>
        <Box style={styles.details}>
          <Text
            variant="text12"
            color="casBg"
            style={styles.link}
            {...testID(testIds.accountLoginFlow.account_details)}
          >
            {t('common.view_account_details')}
          </Text>
          <FontIcon name="angle-right" type="regular" size={scale(16)} color={colors.whiteText} />
        </Box>
      </TouchableOpacity>
    </PageHeader>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingTop: spacing.spacing15,
    paddingBottom: spacing.spacing35 + MENU_CORNER,
    paddingHorizontal: spacing.spacing20,
  },
  customer: { flex: 1, marginRight: spacing.spacing16 },
  details: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing6, marginTop: spacing.spacing4 },
  link: { flexShrink: 1, borderBottomWidth: 0.5, borderBottomColor: colors.casBg },
  logout: {
    width: 'auto',
    minWidth: getScreenWidth(23),
    maxWidth: getScreenWidth(38),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing4,
    paddingVertical: spacing.spacing6,
    paddingHorizontal: spacing.spacing10,
    borderWidth: 1,
    borderColor: colors.whiteText,
    borderRadius: borderRadii.radius24,
  },
  logoutText: { flexShrink: 1 },
});
