import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Message } from '#/components/global/notices/Message';
import FontIcon from '#/components/global/pictures/FontIcon';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { dateFormats } from '#/core/constants';
import { changeDate, formatDateWithCustomFormat } from '#/core/dates/dates';
import {
  AddYourselfIcon,
  ExistingMemberIcon,
  PendingRequestIcon,
  RequestErrorIcon,
  RequestMissingIcon,
  TickVerified,
} from '#/icons';
import { InfoBox } from '../InfoBox';
import { readRefusal } from '../rules';
import type { FamilyRequestOutcome } from './outcomes';

interface UserInfo {
  customerId: string;
  /** The bank's own message. */
  message?: string;
}

interface SubmitRequestModalProps {
  isVisible: boolean;
  isRequest: FamilyRequestOutcome;
  userInfo: UserInfo;
  onForwardingDone: () => void;
}

/** The outcome of the invitation. Only its button closes it. */
export function SubmitRequestModal({
  isVisible,
  isRequest,
  userInfo,
  onForwardingDone,
}: SubmitRequestModalProps) {
  const { t } = useTranslation();
  const Outcome = OUTCOMES[isRequest];
  return (
    <SwipeableModal isVisible={isVisible}>
      <Box style={styles.outcome}>
        <Outcome {...userInfo} />
      </Box>
      <Button size="large" label={t('common.okay')} onPress={onForwardingDone} />
    </SwipeableModal>
  );
}

const lastFour = (customerId: string) => customerId.slice(-4);
const masked = (customerId: string) => `XXXXX${lastFour(customerId)}`;

/** After a refusal, the same person can be asked again after this many days. */
const DAYS_BETWEEN_REQUESTS = 5;

function RequestSubmitted({ customerId }: UserInfo) {
  const { t } = useTranslation();
  const date = formatDateWithCustomFormat(
    changeDate(DAYS_BETWEEN_REQUESTS, 'day'),
    dateFormats.DDMMMYYYY_SPACE,
  );
  const prefix = t('family_dashboard.user_request_status_prefix');
  return (
    <>
      <Message
        picture={<TickVerified width={scale(56)} height={scale(56)} />}
        title={t('family_dashboard.request_sent')}
        text={`${prefix}${masked(customerId)}. ${t('family_dashboard.user_request_status_suffix').trim()}`}
      />
      <PendingPicture />
      <InfoBox text={t('family_dashboard.user_decline', { date })} />
    </>
  );
}

function RequestAlreadySubmitted({ customerId, message }: UserInfo) {
  const { t } = useTranslation();
  const refusal = readRefusal(message);
  const name = refusal.name || masked(customerId);
  return (
    <>
      <InfoBox showInfoIcon variant="warning" text={t('family_dashboard.request_active')} />
      <Paragraph>{refusal.message.replace('. ', '\n\n')}</Paragraph>
      <PendingPicture />
      <InfoBox
        text={`${t('family_dashboard.request_active_info_prefix')}${name}${t('family_dashboard.request_active_info_suffix')}`}
      />
    </>
  );
}

function RequestDeclined({ message }: UserInfo) {
  const { t } = useTranslation();
  const { attemptsLeft, ...refusal } = readRefusal(message);
  return (
    <>
      <InfoBox variant="error" leftElement={<Cross />} text={t('family_dashboard.request_declined')} />
      <Paragraph>{refusal.message}</Paragraph>
      {attemptsLeft !== undefined && (
        <InfoBox text={t('family_dashboard.request_decline', { attemptCount: attemptsLeft })} />
      )}
    </>
  );
}

function RequestRevoke({ message }: UserInfo) {
  const { t } = useTranslation();
  return (
    <>
      <InfoBox variant="error" leftElement={<Cross />} text={t('family_dashboard.request_revoke')} />
      <Paragraph>{message}</Paragraph>
    </>
  );
}

function RequestExceeded({ customerId }: UserInfo) {
  const { t } = useTranslation();
  const prefix = t('family_dashboard.user_decline_status_prefix');
  return (
    <Message
      picture={<RequestErrorIcon />}
      title={t('family_dashboard.request_exceeded')}
      text={`${prefix}${masked(customerId)}.${t('family_dashboard.user_decline_status_suffix')}`}
    />
  );
}

function RequestNotFind({ customerId }: UserInfo) {
  const { t } = useTranslation();
  return (
    <Message
      picture={<RequestMissingIcon />}
      title={t('family_dashboard.member_not_found')}
      text={t('family_dashboard.member_not_found_description', { customerId: lastFour(customerId) })}
    />
  );
}

function ExistingMember({ customerId, message }: UserInfo) {
  const { t, i18n } = useTranslation();
  // In the other languages, the last part already has the verb.
  const verb = i18n.language === 'en' ? ' is' : '';
  const prefix = t('family_dashboard.request_existing_member_desc_prefix');
  const member = [masked(customerId), message].filter(Boolean).join(', ');
  const suffix = t('family_dashboard.request_existing_member_desc_suffix');
  return (
    <Message
      picture={<ExistingMemberIcon />}
      title={t('family_dashboard.request_existing_member_header')}
      text={`${prefix}${member}${verb}${suffix}`}
    />
  );
}

function AddYourselfError() {
  const { t } = useTranslation();
  return (
    <Message
      picture={<AddYourselfIcon />}
      title={t('family_dashboard.request_add_yourself_header')}
      text={t('family_dashboard.request_add_yourself_desc')}
    />
  );
}

function GenericError() {
  const { t } = useTranslation();
  return (
    <Message
      picture={<RequestErrorIcon />}
      title={t('common.errors.general_error')}
      text={t('common.errors.working_on_fix')}
    />
  );
}

const OUTCOMES: Record<FamilyRequestOutcome, ComponentType<UserInfo>> = {
  sent: RequestSubmitted,
  411: RequestExceeded,
  412: RequestNotFind,
  413: RequestAlreadySubmitted,
  414: RequestDeclined,
  415: ExistingMember,
  416: AddYourselfError,
  417: RequestRevoke,
  failed: GenericError,
};

const Paragraph = ({ children }: { children?: string }) => (
  <Text variant="text14" color="primaryText" textAlign="center">
    {children}
  </Text>
);

const PendingPicture = () => (
  <PendingRequestIcon width={scale(220)} height={scale(114)} viewBox="0 0 338 175" />
);

const Cross = () => (
  <FontIcon name="times-circle" type="light" size={scale(20)} color={colors.errorTextColor} />
);

const styles = StyleSheet.create({
  outcome: { alignItems: 'center', gap: spacing.spacing16, marginBottom: spacing.spacing24 },
});
