import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { LabelPill } from '#/components/global/lists/LabelPill';
import { ListRow } from '#/components/global/lists/ListRow';
import FontIcon from '#/components/global/pictures/FontIcon';
import type { GlyphName } from '#/components/global/pictures/glyphs';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { AccountVerified, UserAvatar } from '#/icons';
import { FlatList } from '#/platform/lists';

const ROWS: [glyph: GlyphName, title: TextKey, subTitle?: TextKey, badge?: string][] = [
  ['tachometer-slowest', 'reports.risk_profile', 'reports.risk_profile_desc'],
  ['calendar-day', 'reports.my_sip', 'reports.my_sip_desc'],
  ['receipt', 'reports.transactions', 'reports.transactions_desc'],
  ['file', 'reports.other_reports', 'reports.other_reports_desc'],
  ['cloud-upload', 'reports.upload_cas', 'reports.upload_cas_desc'],
  ['user-chart', 'reports.my_families', 'reports.my_families_desc', '04'],
  ['stars', 'reports.rate_us'],
  ['gear', 'reports.app_settings'],
  ['user-headset', 'reports.help_support'],
  ['share-alt', 'reports.share_with_friends'],
  ['power-off', 'reports.logout'],
];

/** An overview of the account that leads to the reports. */
export function HoldingReport() {
  const { t } = useTranslation();
  const name = useStore(state => state.user?.name);
  return (
    <ScreenFrame
      isList
      header={
        <PageNavBar
          showBackButton={false}
          prefix={<UserAvatar width={scale(40)} height={scale(40)} />}
          suffix={
            <FontIcon
              name="angle-right"
              size={scale(20)}
              color={colors.primaryColor}
              onPress={() => pushOnce('reports', { screen: 'report_list' })}
              accessibilityLabel={t('reports.account_details')}
            />
          }
        >
          <Box flex={1}>
            <Text accessibilityRole="header" variant="text16SB" color="primaryText">
              {name}
            </Text>
            <Text variant="text12" color="greyText">
              {t('reports.account_details')}
            </Text>
          </Box>
        </PageNavBar>
      }
    >
      <FlatList
        data={ROWS}
        keyExtractor={([, title]) => title}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Box style={styles.verified}>
            <AccountVerified />
            <Box flex={1}>
              <Text variant="text14SB" color="primaryText">
                {t('account_postlogin.your_account_is_verified')}
              </Text>
              <Text variant="text12" color="greyText">
                {t('account_postlogin.start_investing_on_your')}
              </Text>
            </Box>
          </Box>
        }
        renderItem={({ item: [glyph, title, subTitle, badge] }) => (
          <TouchableOpacity>
            <ListRow
              icon={
                <Box width={scale(24)} alignItems="center">
                  <FontIcon name={glyph} size={scale(18)} color={colors.primaryColor} />
                </Box>
              }
              title={t(title)}
              subTitle={subTitle && t(subTitle)}
              end={badge && <LabelPill label={badge} />}
            />
          </TouchableOpacity>
        )}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.pageSpacing, paddingVertical: spacing.spacing16 },
  verified: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    padding: spacing.spacing16,
    marginBottom: spacing.spacing8,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.lightTertiaryPrimary,
  },
});
