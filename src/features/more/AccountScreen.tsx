import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { FeedbackModal } from '#/components/global/FeedbackModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { getScreenWidth, scale } from '#/components/global/theme/scale';
import { trackButtonClickEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { navigate } from '#/core/navigation';
import { queryClient } from '#/core/queryClient';
import { useStore } from '#/core/store';
import { reviewDetailsKey } from '#/features/account/queries';
import { useGetParents } from '#/features/family/queries';
import { checkUserOnboarded } from '#/features/onboarding/stages';
import { VeltraFooterLogo } from '#/icons';
import { deviceInfo } from '#/platform/deviceInfo';
import { CustomerHeader } from './CustomerHeader';
import { Logout } from './Logout';
import { PreferredLanguageModal } from './language/PreferredLanguageModal';
import { logOut } from './logOut';
import { MenuSection } from './MenuSection';
import { MENU_CORNER } from './measures';
import { PreLoginHeader } from './PreLoginHeader';
import {
  actionsFor,
  getListItems,
  type MoreMenuItem,
  type MoreSheet,
  settingItems,
  trackingItems,
} from './rows';

const { pages, channel, cta, actions } = analyticsKeys;

/** The More tab: the ways to all that has no tab of its own, and out of the app. */
export function AccountScreen() {
  const user = useStore(state => state.user);
  const riskProfile = useStore(state => state.savedRiskProfile);
  const isInsuranceToShow = useStore(state => state.isInsuranceToShow);
  const isOnboarded = useStore(state => checkUserOnboarded(state.user));
  const adobeObj = useGetAnalyticsData();
  const { parents: families } = useGetParents(user?.id);
  const [sheet, openSheet] = useState<MoreSheet>();
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  const closeSheet = () => openSheet(undefined);

  const trackPress = (linkName: string) => {
    useStore.getState().setCurrentChannel(channel.More);
    trackButtonClickEvent(pages.More, linkName, actions.CTA, { channel: channel.More, adobeObj });
  };
  const press = ({ label, linkName }: MoreMenuItem) => {
    trackPress(linkName);
    useStore.getState().setCasFlow(false);
    const visitor = { isCustomer: Boolean(user?.id), riskProfileName: riskProfile?.name, openSheet };
    actionsFor(visitor)[label]();
  };
  const openDetails = () => {
    trackPress(cta.Account_Detail);
    queryClient.resetQueries({ queryKey: [reviewDetailsKey(user?.id)] });
    navigate('account_postLogin', { screen: 'account_details' });
  };
  const askToLogOut = () => {
    trackPress(cta.Logout);
    openSheet('logout');
  };
  const onLogout = async () => {
    setIsLoggingOut(true);
    try {
      await logOut(user!.id);
      closeSheet();
    } finally {
      setIsLoggingOut(false);
    }
  };

  const menu = (
    <Box style={styles.menu}>
      <MenuSection
        title="reports.discover_access"
        titleId="discover_access"
        items={getListItems(isInsuranceToShow)}
        onPress={press}
      />
      <MenuSection
        title="reports.track_manage"
        titleId="track_manage"
        items={trackingItems(isOnboarded, families?.parents?.length)}
        onPress={press}
      />
      <MenuSection
        title="reports.other_settings"
        titleId="other_settings"
        items={settingItems()}
        onPress={press}
      />
      <Footer />
    </Box>
  );
  return (
    <Box flex={1} backgroundColor="casBg">
      {user?.id ? (
        <>
          <CustomerHeader
            shortName={user.shortName}
            onPressDetails={openDetails}
            onPressLogout={askToLogOut}
          />
          <ScrollView style={styles.overHeader}>{menu}</ScrollView>
        </>
      ) : (
        // The header stays where it is, and the menu slides over it.
        <ScrollView stickyHeaderIndices={[0]}>
          <PreLoginHeader />
          <Box style={styles.overHeader}>{menu}</Box>
        </ScrollView>
      )}
      <Logout
        isVisible={sheet === 'logout'}
        onClose={closeSheet}
        onPress={onLogout}
        isLoading={isLoggingOut}
      />
      <PreferredLanguageModal isVisible={sheet === 'language'} onClose={closeSheet} />
      <FeedbackModal isVisible={sheet === 'rating'} onClose={closeSheet} />
    </Box>
  );
}

function Footer() {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" paddingVertical="spacing24" style={styles.footer}>
      <VeltraFooterLogo width={getScreenWidth(35)} />
      <Text variant="text12M" color="greyText">
        {t('common.app_version')}
        {deviceInfo.version}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  // Its round corners show the header's colour. The guest's header sticks at a layer of 10.
  overHeader: { marginTop: -MENU_CORNER, zIndex: 11 },
  menu: {
    paddingTop: MENU_CORNER,
    borderTopLeftRadius: MENU_CORNER,
    borderTopRightRadius: MENU_CORNER,
    backgroundColor: colors.mainBackground,
    boxShadow: '0 -4px 12px rgba(8, 23, 58, 0.08)',
  },
  footer: { gap: scale(8) },
});
