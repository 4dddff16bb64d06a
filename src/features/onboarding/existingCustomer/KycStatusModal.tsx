import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { DualVerticalButtons } from '#/components/global/buttons/DualButtons';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import type { KycNotice } from './kycNotice';

const ids = testIds.kycStatusModalKeys;

interface KycStatusModalProps {
  notice?: KycNotice;
  isBusy: boolean;
  onPress: (action: KycNotice['action']) => void;
  /** Called for a tap outside, Back, or "Skip". */
  onClose: () => void;
}

/** The status of the customer's mutual-fund KYC, and what they can do. */
export function KycStatusModal({ notice, isBusy, onPress, onClose }: KycStatusModalProps) {
  const { t } = useTranslation();
  // Only the notice about a KYC on hold closes on Back or a tap outside: the customer can't do anything about it here.
  const close = notice?.action === 'branch' ? onClose : undefined;
  return (
    <SwipeableModal
      isVisible={Boolean(notice)}
      swipeDirection={null}
      onBackdropPress={close}
      handleBackButton={close}
    >
      {notice && (
        <>
          <Box
            alignSelf="flex-start"
            backgroundColor={notice.badgeBackground}
            borderRadius="radius8"
            paddingHorizontal="spacing12"
            paddingVertical="spacing4"
          >
            <Text variant="text12SB" color={notice.badgeColor} {...testID(notice.keys.badge)}>
              {t(notice.badge)}
            </Text>
          </Box>
          <Text
            accessibilityRole="header"
            variant="text18SB"
            color="primaryText"
            marginTop="spacing16"
            {...testID(notice.keys.title)}
          >
            {t(notice.title)}
          </Text>
          <Text
            variant="text14"
            color="greyText"
            marginTop="spacing8"
            marginBottom="spacing24"
            {...testID(notice.keys.message)}
          >
            {t(notice.message)}
          </Text>
          <DualVerticalButtons
            topButtonLabel={t(notice.button)}
            topButtonIsLoading={isBusy}
            topButtonTestIdKey={ids.kyc_status_modal_top_btn_okay_continue}
            onPressTopButton={() => onPress(notice.action)}
            bottomButtonVisible={notice.canSkip}
            bottomButtonLabel={t('common.skip')}
            bottomButtonDisabled={isBusy}
            bottomButtonTestIdKey={ids.kyc_status_modal_bottom_btn_skip}
            onPressBottomButton={onClose}
          />
        </>
      )}
    </SwipeableModal>
  );
}
