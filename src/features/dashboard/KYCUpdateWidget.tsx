import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useBankLookup } from '#/core/hooks/useBankCall';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import type { AppUser, GlobalOptions } from '#/core/types';
import { verifyKycStatus } from '#/features/kyc/api';
import { KYCUpdateRequireModal, type KYCUpdateRequireModalProps } from '#/features/kyc/KYCUpdateRequireModal';
import { getKycStatus } from '#/features/kyc/rules';
import { KycUpdateIcon } from '#/icons';
import { widgetStyles } from './header/widgetStyles';

const ids = testIds.kycUpdateModalAndWidget;

interface KYCUpdateWidgetProps extends Pick<KYCUpdateRequireModalProps, 'isKycRegMod' | 'skipButtonLabel'> {
  user: AppUser | null;
  fetchGlobalOption: GlobalOptions | null;
  trackingPageName: string;
  btnStyle?: StyleProp<ViewStyle>;
  title?: TextKey;
  description?: TextKey;
  onPress?: () => void;
  onKycSkip?: () => void;
}

/** Offers to renew a KYC that new fund houses wouldn't accept. Other customers see nothing. */
export function KYCUpdateWidget({
  user,
  fetchGlobalOption,
  trackingPageName,
  btnStyle,
  title = 'kyc_update_modal_widget.kyc_update_required',
  description = 'kyc_update_modal_widget.kyc_widget_subtext',
  onPress,
  onKycSkip,
  ...sheet
}: KYCUpdateWidgetProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [onKycUpdatePress, isLoading] = useBankLookup(async () => {
    const kycData = await verifyKycStatus().finally(() => setIsOpen(false));
    return () => pushOnce('web_view', { isUserOnboarded: true, kycData });
  });
  if (!getKycStatus(user?.investorDetails?.kycStatus, fetchGlobalOption).isKYCStatusRegistered) return null;

  const onWidgetPress = () => {
    setIsOpen(true);
    onPress?.();
  };
  const onKycSkipPress = () => {
    setIsOpen(false);
    onKycSkip?.();
  };

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onWidgetPress}
        style={[widgetStyles.card, widgetStyles.row, styles.card, btnStyle]}
        {...testID(ids.kyc_update_widget)}
      >
        <Box flexShrink={1}>
          <Box style={widgetStyles.title}>
            <Text variant="text14SB" color="successTextColor" {...testID(ids.kyc_update_widget_title)}>
              {t(title)}
            </Text>
            <ArrowRight width={scale(20)} height={scale(20)} strokeColor={colors.successTextColor} />
          </Box>
          <Text
            variant="text12"
            color="darkGrayText"
            marginTop="spacing4"
            {...testID(ids.kyc_update_widget_description)}
          >
            {t(description)}
          </Text>
        </Box>
        <Box {...testID(ids.kyc_update_widget_svg)}>
          <KycUpdateIcon width={scale(84)} height={scale(84)} />
        </Box>
      </TouchableOpacity>
      <KYCUpdateRequireModal
        {...sheet}
        visible={isOpen}
        rightButtonIsLoading={isLoading}
        rightButtonDisabled={isLoading}
        leftButtonDisabled={isLoading}
        trackingPageName={trackingPageName}
        kycRightButtonClick={onKycUpdatePress}
        kycLeftButtonClick={onKycSkipPress}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    marginHorizontal: spacing.spacing20,
    marginVertical: spacing.spacing10,
  },
});
