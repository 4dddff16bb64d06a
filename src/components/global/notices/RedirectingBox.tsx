import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { after } from '#/core/clock';
import type { TextKey } from '#/core/i18n/i18n';
import { VeltraLogoIcon } from '#/icons';
import { Box } from '../Box';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { colors } from '../theme/colors';

interface RedirectingBoxProps {
  isVisible: boolean;
  /** Called when the time is over. The caller has to hide the sheet, and open the page. */
  onClose?: () => void;
  /** In milliseconds. */
  timer?: number;
  /** The customer has to open a savings account first. */
  isNTB?: boolean;
  /** To the bank's broking arm. */
  isVELTRASecurities?: boolean;
  /** To the scheme's documents on the bank's website. */
  SIDKIM?: boolean;
  /** The message when the redirect goes anywhere else. */
  msg?: TextKey | '';
}

export function redirectMessage({
  isNTB,
  isVELTRASecurities,
  SIDKIM,
  msg,
}: Omit<RedirectingBoxProps, 'isVisible'>): TextKey {
  if (isNTB) return 'common.we_are_redirecting_to_open_one';
  if (isVELTRASecurities) return 'common.veltra_securities_redirecting_text';
  if (SIDKIM) return 'common.redirecting_veltra_text';
  return msg || 'common.redirecting_text';
}

/** Says for a few seconds where the customer is being taken. */
export function RedirectingBox({ isVisible, onClose, timer, ...reason }: RedirectingBoxProps) {
  const { t } = useTranslation();
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => (isVisible ? after(timer || 3000, () => close()) : undefined), [isVisible, timer]);

  const id = reason.isNTB
    ? testIds.homeScreen.ntb_user_redirecting
    : testIds.casUploadFlow.customer_warning_modal_desc;
  return (
    <SwipeableModal isVisible={isVisible} alignItems="center">
      <VeltraLogoIcon />
      <Box marginTop="spacing12" marginBottom="spacing20">
        <ActivityIndicator aria-hidden size={35} color={colors.primaryColor} />
      </Box>
      <Box {...testID(`${id}_wrapper`)}>
        <Text variant="text14Medium" textAlign="center" {...testID(id)}>
          {t(redirectMessage(reason))}
        </Text>
      </Box>
    </SwipeableModal>
  );
}
