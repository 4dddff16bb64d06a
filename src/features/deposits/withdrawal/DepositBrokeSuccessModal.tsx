import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { DualVerticalButtons } from '#/components/global/buttons/DualButtons';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { accountMaskFormatx, emailMask } from '#/components/global/text/masks';
import { ValueWithDecimal } from '#/components/global/text/ValueWithDecimal';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { navigate } from '#/core/navigation/navigation';
import { DepositBrokeSuccessIcon } from '#/icons';
import { depositPageOf } from '../details/depositPage';
import { amountText, isRecurring } from '../rules';
import type { DepositHoldingItem } from '../types';
import { type DepositLiquidationReview, payoutFiguresOf } from './review';

const ids = testIds.fdFlow;
const { pages, cta } = analyticsKeys;

export const successText = (deposit: Pick<DepositHoldingItem, 'instrumentName'>) =>
  isRecurring(deposit) ? 'dashboard.rd_success_message' : 'dashboard.success_message';

interface DepositBrokeSuccessModalProps {
  /** Opens the sheet. After that, only its buttons close it. */
  isBroken: boolean;
  deposit: DepositHoldingItem;
  verifiedData: DepositLiquidationReview;
}

/** Shows how much was credited for a broken deposit, and to which account. */
export function DepositBrokeSuccessModal({ isBroken, deposit, verifiedData }: DepositBrokeSuccessModalProps) {
  const { t } = useTranslation();
  const [hasBeenRead, setHasBeenRead] = useState(false);
  const { handleClickEvent } = usePageLoad(isBroken ? pages.Liquidation_success_page : undefined);
  const { amount, account } = payoutFiguresOf(deposit, verifiedData).credited;

  const goToDeposits = () => {
    setHasBeenRead(true);
    navigate('deposit');
  };
  const bookAnother = () => {
    setHasBeenRead(true);
    handleClickEvent(cta.Done);
    const selectedTab = depositPageOf(deposit.instrumentBOSCode).booking?.tab;
    navigate('fd_journey', { screen: 'fd_dashboard', params: { selectedTab } });
  };
  return (
    <SwipeableModal isVisible={isBroken && !hasBeenRead} swipeDirection={null} alignItems="center">
      <DepositBrokeSuccessIcon />
      <Text
        accessibilityRole="header"
        variant="text18SB"
        color="primaryText"
        textAlign="center"
        marginVertical="spacing16"
      >
        {t(successText(deposit))}
      </Text>
      <Box style={styles.credited}>
        <ValueWithDecimal
          value={amountText(amount)}
          mainValueTextVariant="text24B"
          decimalValueTextVariant="text16SB"
        />
        <Text variant="text12" color="greyText" textAlign="center">
          {t('common.credit_to_ac')}
          <Text variant="text12SB" color="primaryText">
            {account ? accountMaskFormatx(account) + emailMask(account) : HYPHEN_PLACEHOLDER}
          </Text>
        </Text>
      </Box>
      <DualVerticalButtons
        size="large"
        containerStyle={styles.buttons}
        topButtonLabel={t('fd.go_to_deposits')}
        topButtonTestIdKey={ids.go_to_deposit_btn}
        onPressTopButton={goToDeposits}
        bottomButtonLabel={t('fd.book_deposit')}
        bottomButtonTestIdKey={ids.book_deposit_btn}
        onPressBottomButton={bookAnother}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  credited: {
    width: '100%',
    alignItems: 'center',
    gap: spacing.spacing4,
    padding: spacing.spacing16,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.balanceBlueBox,
  },
  buttons: { width: '100%', marginTop: spacing.spacing24 },
});
