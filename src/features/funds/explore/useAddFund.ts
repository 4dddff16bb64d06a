import type { SchemeListItem } from '#/bank/funds/fundRecord';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { purchaseParams } from '../purchaseParams';

/** Opens the purchase of a fund. That puts the fund into the cart, and comes back here. */
export function useAddFund() {
  const params = useParams<'diy_journey', 'filter'>();

  return (fund: SchemeListItem, index: number) => {
    const { instrumentId } = fund;
    // The fund that was chosen last. A guest continues with the one that `saveFund` saves.
    useStore.setState({ preLoginInstrumentId: instrumentId });
    pushOnce('sip_amount_add_to_cart', {
      ...purchaseParams(params),
      instrumentId,
      selectedItem: fund,
      index,
      cartType: 'diy',
      onAddToCart: () => {},
    });
  };
}
