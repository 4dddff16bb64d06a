import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Message } from '#/components/global/notices/Message';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useOnboardingChannel } from '#/core/analytics/useOnboardingChannel';
import { pan_aadhar_link_url } from '#/core/constants';
import { openExternalUrl } from '#/core/navigation/openLink';
import { NotLinkedPanAadhaarIcon, UnableToProcessIcon } from '#/icons';
import type { PanAadhaarStatus } from './identityResult';

const ids = testIds.casUploadFlow;
const { pages, cta } = analyticsKeys;

const ROWS = {
  NOT_OPERATIVE: {
    Picture: NotLinkedPanAadhaarIcon,
    page: pages.PanAdharNotLinked,
    title: 'auth.pan_aadhaar_not_linked',
    message: 'auth.pan_aadhaar_not_linked_msg',
    link: 'auth.link_pan_with_aadhar_url_msg',
    note: 'auth.pan_aadhaar_not_linked_submsg',
  },
  NOT_FOUND: {
    Picture: UnableToProcessIcon,
    page: pages.PanNotFound,
    title: 'auth.pan_not_found',
    message: 'auth.pan_not_found_msg',
    link: undefined,
    note: 'auth.pan_not_found_submsg',
  },
  PENDING: {
    Picture: NotLinkedPanAadhaarIcon,
    page: pages.PanNotRetrieved,
    title: 'auth.unable_retrieve_pan_aadhaar_linkage',
    message: 'auth.unable_retrieve_pan_aadhaar_linkage_msg',
    link: undefined,
    note: undefined,
  },
} as const;

interface PanAadhaarStatusModalProps {
  /** The reason. Undefined while the sheet is closed. */
  isPanAadhaarLinked?: PanAadhaarStatus;
  onSubmit: () => void;
}

/** Says that a PAN must first be linked with an Aadhaar number, and how to do that. */
export function PanAadhaarStatusModal({ isPanAadhaarLinked, onSubmit }: PanAadhaarStatusModalProps) {
  const { t } = useTranslation();
  const row = isPanAadhaarLinked && isPanAadhaarLinked !== 'OPERATIVE' ? ROWS[isPanAadhaarLinked] : undefined;
  const { handleClickEvent } = useHandleAdobeEvents(row?.page ?? '', useOnboardingChannel());
  return (
    <SwipeableModal isVisible={Boolean(row)} swipeDirection={null} alignItems="center">
      {row && (
        <>
          <Message
            picture={<row.Picture />}
            title={t(row.title)}
            titleKey={ids.pan_aadhaar_status_modal_title}
            text={t(row.message)}
            textKey={ids.pan_aadhaar_status_modal_desc}
          />
          {row.link && (
            <ClickableText
              variant="text14SB"
              color="primaryColor"
              isUnderLineRequired
              onPress={() => openExternalUrl(pan_aadhar_link_url)}
              testIdkey={ids.pan_aadhaar_status_modal_link_text}
            >
              {t(row.link)}
            </ClickableText>
          )}
          {row.note && (
            <Box
              width="100%"
              backgroundColor="lightTertiaryOrange"
              borderRadius="radius8"
              padding="spacing12"
              marginTop="spacing16"
            >
              <Text
                variant="text12"
                color="primaryText"
                textAlign="center"
                {...testID(ids.pan_aadhaar_status_modal_sub_desc)}
              >
                {t(row.note)}
              </Text>
            </Box>
          )}
          <Box width="100%" marginTop="spacing24">
            <Button
              label={t('common.okay')}
              onPress={() => {
                handleClickEvent(cta.Okay);
                onSubmit();
              }}
              buttonKey={ids.pan_aadhaar_status_modal_btn_okay_got_it}
            />
          </Box>
        </>
      )}
    </SwipeableModal>
  );
}
