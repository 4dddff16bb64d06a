import { useOrderState } from '#/bank/cart/orderPage';
import { useStore } from '#/core/store';

/**
 * State for the employee who assisted with an order. `<ReferredByComponent {...referral.fieldProps} … />` lets the
 * customer name them.
 */
export function useReferral() {
  const [switchValue, updateSwitch] = useOrderState(false);
  const [rmValue, setRmCode] = useOrderState('');
  const employee = useStore(state => state.euinValidatedObj);
  return {
    fieldProps: { switchValue, updateSwitch, rmValue, setRmCode },
    /** The customer wants to name somebody, but the code isn't valid yet. The order has to wait. */
    isIncomplete: switchValue && !employee?.isEUINValid,
    /** Sent with the order. */
    rmReferralCode: (switchValue && employee?.rmReferralCode) || '',
  };
}
