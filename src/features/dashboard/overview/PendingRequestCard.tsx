import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Separator } from '#/components/global/layout/separators';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useBankChange } from '#/core/hooks/useBankCall';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { answerRequest } from '#/features/family/answerRequest';
import type { FamilyParentLink } from '#/features/family/types';
import { MyFamilyIcon } from '#/icons';
import { InitialsBadge, initialOf } from '../InitialsBadge';
import { cardStyles } from './cardStyles';

const ids = testIds.dashboardFlow.overviewTab;
const { cta, pages, channel } = analyticsKeys;

/** Requests from people who want to see the customer's holdings. A single one can be answered here. */
export function PendingRequestCard({ requests }: { requests: FamilyParentLink[] }) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Overview, channel.Dashboard);
  const openRequests = () => {
    handleClickEvent(cta.Pending_Family_Request);
    pushOnce('my_families');
  };
  return (
    <Box style={cardStyles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={5}
        onPress={openRequests}
        style={cardStyles.row}
        {...testID(ids.pending_request_card_top_row)}
      >
        <Box style={styles.picture}>
          <MyFamilyIcon color={colors.primaryColor} />
        </Box>
        <Text
          variant="text14SB"
          color="primaryText"
          style={styles.fill}
          {...testID(ids.pending_request_card_title)}
        >
          {t('family_dashboard.pending_family_request')}
        </Text>
        <ArrowRight />
      </TouchableOpacity>
      <Separator marginVertical="spacing12" />
      {requests.length === 1 ? <SingleRequest request={requests[0]} /> : <Requests requests={requests} />}
    </Box>
  );
}

function Requests({ requests }: { requests: FamilyParentLink[] }) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Box flexDirection="row">
        {requests.slice(0, 3).map(({ parentId, parentAppUser }, i) => (
          <InitialsBadge
            key={parentId}
            text={initialOf(parentAppUser?.name)}
            size={36}
            variant="text14SB"
            colorIndex={i}
            testKey={ids.pending_request_user_initials}
            style={i > 0 && styles.overlapping}
          />
        ))}
      </Box>
      <ClickableText
        variant="text14SB"
        color="primaryColor"
        onPress={() => pushOnce('my_families')}
        testIdkey={ids.pending_request_view_all_btn}
      >
        {t('family_dashboard.view_all')}
      </ClickableText>
    </Box>
  );
}

function SingleRequest({ request: { parentId, parentAppUser } }: { request: FamilyParentLink }) {
  const { t } = useTranslation();
  const userId = useStore(state => state.user!.id);
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Overview, channel.Dashboard);
  const [answer, setAnswer] = useState<'accept' | 'decline'>();

  const [send] = useBankChange(async (chosen: 'accept' | 'decline') => {
    handleClickEvent(chosen === 'accept' ? cta.Accept : cta.Decline);
    setAnswer(chosen);
    await answerRequest(userId, parentId, chosen === 'accept').finally(() => setAnswer(undefined));
  });

  return (
    <>
      <Box style={cardStyles.row}>
        <InitialsBadge
          text={initialOf(parentAppUser?.name)}
          size={36}
          variant="text14SB"
          testKey={ids.pending_request_user_initials}
        />
        <Text
          variant="text14M"
          color="primaryText"
          numberOfLines={1}
          style={styles.fill}
          {...testID(ids.pending_request_user_name)}
        >
          {parentAppUser?.name}
        </Text>
      </Box>
      <Box flexDirection="row" marginTop="spacing14" gap={scale(12)}>
        <Button
          type="outlined"
          size="medium"
          label={t('common.decline')}
          onPress={() => send('decline')}
          isLoading={answer === 'decline'}
          disabled={Boolean(answer)}
          buttonKey={ids.pending_request_user_cancel_btn}
          style={styles.fill}
        />
        <Button
          size="medium"
          label={t('common.accept')}
          onPress={() => send('accept')}
          isLoading={answer === 'accept'}
          disabled={Boolean(answer)}
          buttonKey={ids.pending_request_user_accept_btn}
          style={styles.fill}
        />
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlapping: { marginLeft: -8 },
  picture: {
    padding: scale(6),
    borderRadius: scale(18),
    backgroundColor: colors.secondaryBg,
  },
});
