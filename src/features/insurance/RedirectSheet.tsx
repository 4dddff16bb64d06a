import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { SavingsAccountRedirect } from '#/components/global/sheets/SavingsAccountRedirect';
import { openLink } from '#/core/navigation/openLink';
import { PartnerSiteIcon, RequestErrorIcon } from '#/icons';
import type { RedirectionResult } from './api';

/** Shows the insurer's answer, and leads to its page. It opens again for each new answer. */
export function RedirectSheet({ redirection }: { redirection?: RedirectionResult }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  useEffect(() => setIsOpen(Boolean(redirection)), [redirection]);
  const close = () => setIsOpen(false);

  const contentOf = (answer: RedirectionResult) => {
    switch (answer.kind) {
      case 'partner':
        return {
          headerIcon: <PartnerSiteIcon />,
          title: t('insurance.redirecting_to_patner_website'),
          description: t('insurance.insurance_redirecting_msg_with_parameters', {
            insurerPartner: answer.partner,
          }),
          buttonLabel: t('common.continue'),
          onPress: () => {
            close();
            openLink(answer.address);
          },
        };
      case 'newToBank':
        return {
          headerIcon: <RequestErrorIcon />,
          title: t('insurance.account_not_exist'),
          description: t('insurance.insurance_redirecting_msg_for_NTB_User'),
          buttonLabel: t('insurance.set_up_your_account'),
          onPress: () => {
            close();
            setIsLeaving(true);
          },
        };
      case 'error':
        return {
          headerIcon: <RequestErrorIcon />,
          title: t('insurance.on_no'),
          description: t('insurance.insurance_redirection_error'),
          buttonLabel: t('common.okay'),
          onPress: close,
        };
    }
  };
  return (
    <>
      {redirection && (
        <BottomModalWithSingleButton isVisible={isOpen} onClose={close} {...contentOf(redirection)} />
      )}
      <SavingsAccountRedirect isVisible={isLeaving} onClose={() => setIsLeaving(false)} />
    </>
  );
}
