import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import type { TextKey } from '#/core/i18n/i18n';
import { customCurrencyFormatter } from '#/core/money/money';
import { type Payable, payableToday } from '../payable';

const ids = testIds.commonKeys;

interface TotalAmountAndButtonViewProps {
  payable: Payable;
  buttonLabel: string;
  isButtonDisabled: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

/** The note that says what the amount is for. */
export function amountNote({ sipToday, lumpsum, sipLater }: Payable): TextKey {
  if (!sipLater) return 'goal.sip_info_2';
  if (!sipToday) return 'goal.sip_info';
  return lumpsum ? 'goal.sip_info_1' : 'goal.sip_info_3';
}

/** The amount due today, and the order button. */
export function TotalAmountAndButtonView(props: TotalAmountAndButtonViewProps) {
  const { payable, buttonLabel, isButtonDisabled, isLoading, onPress } = props;
  const { t } = useTranslation();
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  const closeNote = () => setIsNoteOpen(false);
  const amount = payableToday(payable);
  const kind = payable.sipToday ? ids.payment_block_type_sip : ids.payment_block_type_lumpsum;
  return (
    <Box flexDirection="row" alignItems="center" gap={scale(12)}>
      <Box flex={1}>
        {amount > 0 && (
          <>
            <Text variant="text18SB" color="primaryText" {...testID(kind + ids.payment_block_total_amount)}>
              {customCurrencyFormatter(amount)}
            </Text>
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={12}
              onPress={() => setIsNoteOpen(true)}
              style={{ flexDirection: 'row', alignItems: 'center', gap: scale(4) }}
              {...testID(kind + ids.payment_block_info_icon)}
            >
              <Text variant="text12" color="greyText" {...testID(kind + ids.payment_block_label)}>
                {t('goal.amount_payable')}
              </Text>
              <InfoIcon color={colors.primaryColor} width={scale(16)} height={scale(16)} />
            </TouchableOpacity>
          </>
        )}
      </Box>
      <Box flex={1}>
        <Button
          size="large"
          label={buttonLabel}
          disabled={isButtonDisabled}
          isLoading={isLoading}
          onPress={onPress}
          buttonKey={testIds.diyFlow.diy_investment_cart_place_order_btn}
        />
      </Box>
      <BottomModalWithSingleButton
        isVisible={isNoteOpen}
        onClose={closeNote}
        onPress={closeNote}
        title={t('goal.amount_payable')}
        description={t(amountNote(payable))}
      />
    </Box>
  );
}
