import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import FontIcon from '#/components/global/pictures/FontIcon';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { casMailboxAddress } from '#/core/constants';
import { showErrorToast, showSuccessToast } from '#/core/toasts';
import { CasEmailIcon, CasStatementIcon } from '#/icons';
import { copyText } from '#/platform/clipboard';
import { openInbox } from '#/platform/mailApp';
import type { InstructionStep } from '../SliderContainer';
import { Steps } from '../Steps';

const ids = testIds.casUploadFlow;
const { pages, cta, actions } = analyticsKeys;

interface RequestSubmittedProps {
  /** The customer has forwarded the statement. */
  onForwardingDone: () => void;
  /** The statement hasn't arrived. */
  onRegenerate: () => void;
}

interface SubmitRequestModalProps extends RequestSubmittedProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Says that a statement is being sent to the customer, who then has to forward it. */
export const SubmitRequestModal = ({ isVisible, onClose, ...request }: SubmitRequestModalProps) => (
  <SwipeableModal isVisible={isVisible} onBackdropPress={onClose} onSwipeComplete={onClose}>
    <RequestSubmitted {...request} />
  </SwipeableModal>
);

function RequestSubmitted({ onForwardingDone, onRegenerate }: RequestSubmittedProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(pages.Success_Screen);
  const [isRead, setIsRead] = useState(false);

  if (!isRead) {
    const proceed = () => {
      handleClickEvent(cta.Okay, actions.CTA);
      setIsRead(true);
    };
    return (
      <Box width="100%" alignItems="center" gap={scale(12)}>
        <FontIcon name="check-circle" type="solid" size={scale(64)} color={colors.checkGreen} />
        <Text variant="text18SB" color="primaryText" {...testID(ids.request_submit)}>
          {t('cas.request_submit.request_submitted')}
        </Text>
        <Text
          variant="text14"
          color="greyText"
          textAlign="center"
          marginBottom="spacing12"
          {...testID(ids.request_submitted_modal_next_step_succ_request_submitted_desc)}
        >
          {t('cas.request_submit.will_receive_statement')}
        </Text>
        <Box width="100%">
          <Button
            label={t('common.okay')}
            onPress={proceed}
            buttonKey={ids.request_submitted_modal_next_step_succ_request_submitted_okay_btn}
          />
        </Box>
      </Box>
    );
  }
  const act = (run: () => Promise<unknown>) => () => void run().catch(showErrorToast);
  const copyAddress = async () => {
    await copyText(casMailboxAddress);
    showSuccessToast(t('common.value_copied', { label: casMailboxAddress }));
  };
  const steps: InstructionStep[] = [
    {
      picture: <CasEmailIcon />,
      title: 'cas.account_stat',
      action: { label: 'Check Email Inbox', run: act(openInbox) },
    },
    {
      picture: <CasStatementIcon />,
      title: 'cas.kindly_forward_msg',
      action: { label: 'Copy Email ID', run: act(copyAddress) },
    },
  ];
  return (
    <Box width="100%" gap={scale(16)}>
      <Box style={styles.tag}>
        <FontIcon name="check-circle" type="solid" size={scale(12)} color={colors.checkGreen} />
        <Text variant="text12SB" color="success_900" {...testID(ids.request_submitted_modal_top_tag)}>
          {t('cas.request_submit.request_submitted')}
        </Text>
      </Box>
      <Text variant="text18SB" color="primaryText" {...testID(ids.request_submitted_modal_next_step_title)}>
        {t('common.next_step')}
      </Text>
      <Steps steps={steps} />
      <Button
        label={t('cas.request_submit.forwarding_done')}
        onPress={onForwardingDone}
        buttonKey={ids.request_submitted_modal_next_step_already_forward_btn}
      />
      <Box flexDirection="row" justifyContent="center" gap={scale(4)}>
        <Text
          variant="text14"
          color="greyText"
          {...testID(ids.request_submitted_modal_next_step_didt_receive_text)}
        >
          {t('common.did_not_receive_question')}
        </Text>
        <ClickableText
          variant="text14SB"
          color="primaryColor"
          onPress={onRegenerate}
          testIdkey={ids.request_submitted_modal_next_step_regenrate_text}
        >
          {t('cas.request_submit.regenerate')}
        </ClickableText>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scale(4),
    paddingHorizontal: scale(8),
    paddingVertical: scale(4),
    borderRadius: scale(8),
    backgroundColor: colors.success_100,
  },
});
