import { useTranslation } from 'react-i18next';
import type { CartItem } from '#/bank/cart/types';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { LiveRegion } from '#/components/LiveRegion';
import { cutoff_time_exceeded } from '#/core/constants';
import { useStore } from '#/core/store';
import { cutoffMessage } from './reviewedItem';

const ids = testIds.diyFlow;

/** The bank's reason for refusing an order. */
export function OrderRefused({ message }: { message: string }) {
  const { t } = useTranslation();
  return (
    <Box padding="spacing8" borderRadius="radius8" backgroundColor="errorBackground">
      <Text variant="text12SB" color="error" {...testID(ids.diy_investment_cart_order_placed_failed)}>
        {t('transaction.order_placed_failed')}
      </Text>
      <Text variant="text12" color="primaryText" {...testID(ids.diy_investment_cart_validation_message)}>
        {message}
      </Text>
    </Box>
  );
}

/**
 * Says that the bank has moved some of these SIPs to another day, because the order came after the cut-off time. The
 * store may also have SIPs from another cart.
 */
export function CutoffPassed({ items }: { items: Pick<CartItem, 'instrumentId'>[] }) {
  const { t } = useTranslation();
  const fundIds = items.map(({ instrumentId }) => instrumentId);
  const numberOfSipUpdated = useStore(
    state =>
      state.addDateAndId.filter(
        ({ instrumentId, validationMessage }) =>
          validationMessage === cutoff_time_exceeded && fundIds.includes(instrumentId),
      ).length,
  );
  if (numberOfSipUpdated === 0) return null;
  const message = cutoffMessage(numberOfSipUpdated, t);
  return (
    <LiveRegion announcement={message}>
      <Box padding="spacing12" backgroundColor="destructive_100">
        <Text variant="text12" color="redText">
          {message}
        </Text>
      </Box>
    </LiveRegion>
  );
}
