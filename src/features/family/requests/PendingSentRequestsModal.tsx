import { useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { useLastOpened } from '#/components/global/sheets/useLastOpened';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useBankChange } from '#/core/hooks/useBankCall';
import { useStore } from '#/core/store';
import { hasPerson, removeChildMember } from '../api';
import { changeAndReload } from '../changeAndReload';
import { NameInitials } from '../NameInitials';
import { sentRequestsKey } from '../queries';
import { REQUEST_STATUS, type SentRequest } from '../types';
import { RequestsSheet } from './RequestsSheet';

const { pages, channel, cta } = analyticsKeys;

interface PendingSentRequestsModalProps {
  isVisible: boolean;
  onClose: () => void;
  data: SentRequest[];
}

/** Requests that the customer has sent. Pending ones can be cancelled. */
export function PendingSentRequestsModal({ isVisible, onClose, data }: PendingSentRequestsModalProps) {
  const { t } = useTranslation();
  const userId = useStore(state => state.user?.id);
  const onRow = useHandleAdobeEvents(pages.Family_Request_Pending);
  const onPage = useHandleAdobeEvents(pages.Family_Request_Landing_Page, channel.More);
  const [chosen, setChosen] = useState<SentRequest | null>(null);
  const { open: shownRequest } = useLastOpened(chosen);

  const choose = (request: SentRequest) => {
    onRow.handleClickEvent(cta.Revoke);
    setChosen(request);
  };
  const keep = () => {
    onRow.handleClickEvent(cta.Cancel);
    setChosen(null);
  };
  const [revoke, isRevoking] = useBankChange(async () => {
    if (!userId || !chosen) return;
    onPage.handleClickEvent(cta.Revoke);
    const { childId } = chosen;
    const requests = sentRequestsKey(userId);
    const isRevoked = async () => !(await hasPerson(requests, childId));
    await changeAndReload(() => removeChildMember(userId, childId), [requests], isRevoked);
    setChosen(null);
    onClose();
  });
  return (
    <>
      <RequestsSheet
        isVisible={isVisible && !chosen}
        // The list also closes to make room for the question. After that, it comes back.
        onClose={() => chosen || onClose()}
        title={t('family_wealth.request_sent')}
        data={data}
        renderItem={(request, index) => (
          <Box style={styles.request}>
            <NameInitials name={request.childAppUser?.name} index={index} />
            <Text variant="text14SB" color="pendingRequestColor" flex={1}>
              {request.childAppUser?.name}
            </Text>
            {request.familyRequestStatus === REQUEST_STATUS.declined ? (
              <Text variant="text12SB" color="errorTextColor">
                {t('family_dashboard.request_declined')}
              </Text>
            ) : (
              <Button
                type="outlined"
                size="medium"
                label={t('common.revoke')}
                onPress={() => choose(request)}
              />
            )}
          </Box>
        )}
      />
      {/* Not inside the list: an iPhone can't close two modals at once. */}
      <BottomModalWithDualButton
        isVisible={Boolean(chosen)}
        title={
          <Trans i18nKey="family_dashboard.revoke_user" values={{ name: shownRequest?.childAppUser?.name }} />
        }
        leftButtonDisabled={isRevoking}
        onPressLeftButton={keep}
        rightButtonLabel={t('common.revoke')}
        rightButtonIsLoading={isRevoking}
        onPressRightButton={revoke}
      />
    </>
  );
}

const styles = StyleSheet.create({
  request: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing16,
  },
});
