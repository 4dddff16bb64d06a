import { useState } from 'react';
import { useStore } from '#/core/store';

/**
 * What an order's review keeps of the employee who assisted: `<ReferredByComponent {...referral.band} … />` lets the
 * customer name one.
 */
export function useReferral() {
  const [switchValue, updateSwitch] = useState(false);
  const [rmValue, setRmCode] = useState('');
  const employee = useStore(state => state.euinValidatedObj);
  return {
    band: { switchValue, updateSwitch, rmValue, setRmCode },
    /** Somebody is to be named, and isn't yet: the order has to wait. */
    isIncomplete: switchValue && !employee?.isEUINValid,
    /** Goes with the order. */
    rmReferralCode: (switchValue && employee?.rmReferralCode) || '',
  };
}
