import { StyleSheet } from 'react-native';
import type { CartItem } from '#/bank/cart/types';
import { getBasketTransactionCount } from '#/bank/plans/planDates';
import { Box } from '#/components/global/Box';
import { spacing } from '#/components/global/theme/spacing';
import { useStore } from '#/core/store';
import { hasAccount } from '#/core/user/account';
import { AddMoreSchemeButton } from '#/features/cart/AddMoreSchemeButton';
import { CartSections } from '#/features/cart/CartSections';
import { dismissKeyboardOnScroll } from '#/platform/keyboard';
import { ScrollView } from '#/platform/lists';
import type { BasketLine } from './basketBuilder';

interface ReviewTabBasketProps {
  reviewList: BasketLine[];
  onTick: (id: number) => void;
  edit_cart: (id: number) => void;
  onDelete: (item: CartItem) => void;
  addMoreScheme: () => void;
}

/** For a goal, the plan has an end date instead of a number of instalments. */
const withInstalmentCount = (line: BasketLine): BasketLine => ({
  ...line,
  transactionCount:
    line.transactionCount ||
    Number(getBasketTransactionCount(line.endDateForSip, line.startDateForSip, true)) ||
    undefined,
});

/** One basket. Schemes can be added once there is an investment account: without one, there is no cart for them. */
export function ReviewTabBasket({
  reviewList,
  onTick,
  edit_cart,
  onDelete,
  addMoreScheme,
}: ReviewTabBasketProps) {
  const isAccountOpen = useStore(state => hasAccount(state.user));
  return (
    <ScrollView {...dismissKeyboardOnScroll} contentContainerStyle={styles.end}>
      <CartSections
        isDiyFlow={false}
        items={reviewList.map(withInstalmentCount)}
        handleChecked={({ id }) => onTick(id)}
        handleEdit={({ id }) => edit_cart(id)}
        deleteFund={onDelete}
      />
      {isAccountOpen && (
        <Box padding="spacing16">
          <AddMoreSchemeButton addMoreScheme={addMoreScheme} />
        </Box>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ end: { paddingBottom: spacing.spacing20 } });
