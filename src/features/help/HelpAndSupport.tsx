import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { SettingsRow } from '#/components/global/lists/SettingsRow';
import { RedirectingBox } from '#/components/global/notices/RedirectingBox';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { support_email_id } from '#/core/constants';
import { getDeviceDetails } from '#/core/device/device';
import { errors } from '#/core/errors';
import { pushOnce } from '#/core/navigation/navigation';
import { openExternalUrl } from '#/core/navigation/openLink';
import { useStore } from '#/core/store';
import { ChatIcon, MailIcon } from '#/icons';

const { pages, channel, cta, actions } = analyticsKeys;

const SUBJECT = 'Feedback about my experience';

/** Opens an e-mail to the support desk, filled in with the details of the customer and the phone. */
function handleEmailSend() {
  const { deviceInfo, user } = useStore.getState();
  const body = getDeviceDetails(deviceInfo, user);
  const query = `subject=${encodeURIComponent(SUBJECT)}&body=${encodeURIComponent(body)}`;
  openExternalUrl(`mailto:${support_email_id}?${query}`, errors.SomethingWentWrong);
}

/** The ways to reach the bank. */
export function HelpAndSupport() {
  const { t } = useTranslation();
  const canChat = useStore(state => Boolean(state.user?.name));
  const { handleClickEvent } = usePageLoad(pages.Help_And_Support_Landing_Page, channel.More);
  const [isRedirecting, setIsRedirecting] = useState(false);

  const writeMail = () => {
    handleClickEvent(cta.Email_Us, actions.HyperLink);
    setIsRedirecting(true);
  };
  const leave = () => {
    setIsRedirecting(false);
    handleEmailSend();
  };
  const chat = () => {
    handleClickEvent('Chat with Us', actions.HyperLink);
    pushOnce('chat_search_screen');
  };
  return (
    <ScreenFrame header={<PageHeader title={t('reports.help_support')} />}>
      <SettingsRow label="auth.email_us" icon={<MailIcon />} onPress={writeMail} />
      <SettingsRow
        label="chatBot.chat_with_us"
        icon={<ChatIcon />}
        disabled={!canChat}
        showSeparator={false}
        onPress={chat}
      />
      <RedirectingBox isVisible={isRedirecting} onClose={leave} msg="common.email_redirect_msg" />
    </ScreenFrame>
  );
}
