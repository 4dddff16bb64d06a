import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { accountNoMaskedString } from '#/components/global/text/masks';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import type { TextVariant } from '#/components/global/theme/textVariants';

const ids = testIds.fdFlow;

interface AccountNoMaskedProps {
  accountNo?: string;
  eyeIconColor: ColorName;
  textColor?: ColorName;
  textVariant?: TextVariant;
}

/** An account number, masked until its eye button is pressed. */
export function AccountNoMasked({
  accountNo,
  eyeIconColor,
  textColor = 'darkBlack',
  textVariant = 'text14Medium',
}: AccountNoMaskedProps) {
  const { t } = useTranslation();
  const [isMasked, setIsMasked] = useState(true);
  return (
    <Box flexDirection="row" alignItems="center" gap={scale(6)} flexShrink={1}>
      <Text variant={textVariant} color={textColor} flexShrink={1} {...testID(ids.deposit_account_number)}>
        {accountNoMaskedString(accountNo, isMasked)}
      </Text>
      <TouchableOpacity
        accessibilityRole="switch"
        aria-checked={!isMasked}
        accessibilityLabel={`${t('common.ac_number')} ${accountNo?.slice(-4) ?? ''}`}
        hitSlop={14}
        onPress={() => setIsMasked(!isMasked)}
        {...testID(ids.deposite_account_numver_mask_btn)}
      >
        <FontIcon name={isMasked ? 'eye-slash' : 'eye'} size={scale(16)} color={colors[eyeIconColor]} />
      </TouchableOpacity>
    </Box>
  );
}
