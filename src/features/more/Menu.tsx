import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { BottomCardSpacer } from '#/components/global/layout/BottomCardSpacer';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { getScreenWidth, scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useStore } from '#/core/store';
import { checkUserOnboarded } from '#/core/user/account';
import { useGetParents } from '#/features/family/queries';
import { VeltraFooterLogo } from '#/icons';
import { deviceInfo } from '#/platform/deviceInfo';
import { MenuSection } from './MenuSection';
import { MENU_CORNER } from './measures';
import { getListItems, type MoreMenuItem, type MoreSheet, settingItems, trackingItems } from './rows';

const { pages, channel } = analyticsKeys;

/** The rows of the More tab, and the app's version. */
export function Menu({ openSheet }: { openSheet: (sheet: MoreSheet) => void }) {
  const user = useStore(state => state.user);
  const riskProfile = useStore(state => state.savedRiskProfile);
  const isInsuranceToShow = useStore(state => state.isInsuranceToShow);
  const isOnboarded = useStore(state => checkUserOnboarded(state.user));
  const { parents: families } = useGetParents(user?.id);
  const { handleClickEvent } = useHandleAdobeEvents(pages.More, channel.More);

  const press = ({ linkName, open }: MoreMenuItem) => {
    useStore.getState().setCurrentChannel(channel.More);
    handleClickEvent(linkName);
    open({ isCustomer: Boolean(user?.id), riskProfileName: riskProfile?.name, openSheet });
  };
  return (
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
      <BottomCardSpacer isNewsShown={false} />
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
  menu: {
    paddingTop: MENU_CORNER,
    borderTopLeftRadius: MENU_CORNER,
    borderTopRightRadius: MENU_CORNER,
    backgroundColor: colors.mainBackground,
    boxShadow: '0 -4px 12px rgba(8, 23, 58, 0.08)',
  },
  footer: { gap: scale(8) },
});
