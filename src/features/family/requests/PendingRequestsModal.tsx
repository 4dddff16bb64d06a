import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useBankChange } from '#/core/hooks/useBankCall';
import { useStore } from '#/core/store';
import { answerRequest } from '../answerRequest';
import { NameInitials } from '../NameInitials';
import type { FamilyParentLink } from '../types';
import { RequestsSheet } from './RequestsSheet';

const { pages, channel, cta } = analyticsKeys;

interface PendingRequestsModalProps {
  isVisible: boolean;
  onClose: () => void;
  data: FamilyParentLink[];
}

/**
 * Requests from people who want to see the customer's holdings. The sheet stays open until the bank has accepted an
 * answer.
 */
export function PendingRequestsModal({ isVisible, onClose, data }: PendingRequestsModalProps) {
  const { t } = useTranslation();
  const userId = useStore(state => state.user?.id);
  const { handleClickEvent } = useHandleAdobeEvents(pages.Family_Request_Landing_Page, channel.More);
  const [answering, setAnswering] = useState<{ parentId: number; isApproved: boolean }>();

  const [answer] = useBankChange(async (parentId: number, isApproved: boolean) => {
    if (!userId) return;
    handleClickEvent(isApproved ? cta.Accept : cta.Decline);
    setAnswering({ parentId, isApproved });
    await answerRequest(userId, parentId, isApproved).finally(() => setAnswering(undefined));
    onClose();
  });
  const isInProgress = (parentId: number, isApproved: boolean) =>
    answering?.parentId === parentId && answering.isApproved === isApproved;
  return (
    <RequestsSheet
      isVisible={isVisible}
      onClose={onClose}
      title={t('family_wealth.request_received')}
      data={data}
      renderItem={({ parentId, parentAppUser }, index) => (
        <Box style={styles.request}>
          <Box flexDirection="row" alignItems="center" gap={spacing.spacing12}>
            <NameInitials name={parentAppUser?.name} index={index} />
            <Text variant="text14SB" color="primaryText" flex={1}>
              {parentAppUser?.name}
            </Text>
          </Box>
          <DualHorizontalButtons
            size="medium"
            leftButtonLabel={t('common.decline')}
            leftButtonDisabled={Boolean(answering)}
            leftButtonIsLoading={isInProgress(parentId, false)}
            onPressLeftButton={() => answer(parentId, false)}
            rightButtonLabel={t('common.accept')}
            rightButtonDisabled={Boolean(answering)}
            rightButtonIsLoading={isInProgress(parentId, true)}
            onPressRightButton={() => answer(parentId, true)}
          />
        </Box>
      )}
    />
  );
}

const styles = StyleSheet.create({ request: { gap: spacing.spacing12, paddingVertical: spacing.spacing16 } });
