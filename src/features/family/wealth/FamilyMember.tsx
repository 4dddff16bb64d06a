import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/global/buttons/Button';
import { QueryGate } from '#/components/global/notices/QueryGate';
import FontIcon from '#/components/global/pictures/FontIcon';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { FlatList } from '#/platform/lists';
import { ActionBannerWithCount } from '../ActionBannerWithCount';
import { useGetChildren, useGetPendingRequests } from '../queries';
import { FamilyMemberCard } from './FamilyMemberCard';
import { useFamilyRows } from './queries';

const { pages, cta } = analyticsKeys;

/** The holdings of each person in the family. The customer comes first. */
export function FamilyMember() {
  const { t } = useTranslation();
  const userId = useStore(state => state.user?.id);
  const { handleClickEvent } = useHandleAdobeEvents(pages.Family_Wealth_Add_Member);
  const { rows, ...holdings } = useFamilyRows('person');
  const { children, ...members } = useGetChildren(userId);
  const { pendingRequests } = useGetPendingRequests(userId);
  const requests = pendingRequests?.parents.length ?? 0;
  const rowOf = (id?: number) => rows?.find(({ appUserId }) => appUserId === id);

  const openRequests = () => {
    handleClickEvent(cta.Check_Now);
    pushOnce('my_families');
  };
  const addMember = () => {
    handleClickEvent(cta.Add_Member);
    pushOnce('add_family_member');
  };
  return (
    <>
      <QueryGate hasPicture={false} queries={[holdings, members]} data={rows && children?.families}>
        {families => (
          <FlatList
            data={families}
            keyExtractor={({ childId }) => String(childId)}
            contentContainerStyle={styles.list}
            renderItem={({ item, index }) => (
              <FamilyMemberCard member={item} holdings={rowOf(item.childId)} index={index} />
            )}
            ListHeaderComponent={
              <>
                {requests > 0 && (
                  <ActionBannerWithCount
                    count={requests}
                    label={t('family_wealth.pending_requests_banner_text')}
                    onPress={openRequests}
                    containerStyle={styles.banner}
                  />
                )}
                <FamilyMemberCard holdings={rowOf(userId)} />
              </>
            }
          />
        )}
      </QueryGate>
      <Button
        showScrollSeparator
        addBottomSpacing
        size="large"
        prefix={<FontIcon name="user-plus" color={colors.whiteText} />}
        label={t('family_dashboard.add_member')}
        onPress={addMember}
        buttonKey={testIds.familyWealthFlow.family_member_btn}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: spacing.spacing16,
    gap: spacing.spacing12,
  },
  banner: { marginBottom: spacing.spacing12 },
});
