import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { CartItem } from '#/bank/cart/types';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { RECOMMENDATIONTYPE } from '#/core/constants';
import { toggled } from '#/core/toggled';
import { SVGIcon } from '#/icons';

interface AddInBasketModalProps {
  isVisible: boolean;
  cartData: CartItem[];
  /** Called with the funds that the other baskets should get too. Only an answer closes the sheet. */
  onAnswer: (forOtherBaskets: CartItem[]) => void;
}

/** Asks which of the chosen funds should also go into the goal's other baskets. */
export function AddInBasketModal({ isVisible, cartData, onAnswer }: AddInBasketModalProps) {
  const { t } = useTranslation();
  const [ticked, setTicked] = useState<number[]>([]);
  return (
    <ScrollableSwipeableModal
      isVisible={isVisible}
      header={
        <Text variant="text16SB" color="primaryText" marginBottom="spacing12">
          {t('goal.fund_in_basket')}
        </Text>
      }
      footer={
        <Box marginTop="spacing20">
          <DualHorizontalButtons
            leftButtonLabel={t('common.no')}
            leftButtonDisabled={ticked.length > 0}
            onPressLeftButton={() => onAnswer([])}
            rightButtonLabel={t('common.yes_add')}
            rightButtonDisabled={ticked.length === 0}
            onPressRightButton={() => onAnswer(cartData.filter(({ id }) => ticked.includes(id)))}
          />
        </Box>
      }
    >
      {cartData.map(({ id, instrument = {} }) => (
        <Box key={id} style={styles.fund}>
          {instrument.isRecommended && instrument.recommendationType === RECOMMENDATIONTYPE.buy.value && (
            <RecommendedBadge variant="recommendedBadge" />
          )}
          <Box flexDirection="row" alignItems="center" gap={12}>
            <Box flex={1}>
              <CheckBoxField
                title={instrument.fullName || instrument.name}
                checked={ticked.includes(id)}
                onChecked={() => setTicked(toggled(ticked, id))}
              />
            </Box>
            <SVGIcon xml={instrument.serviceProviderId} width={scale(40)} height={scale(40)} />
          </Box>
        </Box>
      ))}
    </ScrollableSwipeableModal>
  );
}

const styles = StyleSheet.create({ fund: { paddingVertical: spacing.spacing12 } });
