import { useState } from 'react';
import { useStore } from '#/core/store';
import { useReviewInformation } from '#/features/account/queries';
import { BankBranchdefault, type BankBranchSelection } from '#/features/referral/rules';

/**
 * State for the employee who helped with a booking. `<AssistedByComp {...fieldProps} />` lets the customer name them.
 */
export function useAssistance() {
  const userId = useStore(state => state.user?.id);
  const ownBranch = useReviewInformation(userId).data?.userBankAccountsDetails?.data?.[0]?.branchName;
  const [switchValue, updateSwitch] = useState(false);
  const [rmValue, setRmCode] = useState('');
  const [chosenBranch, setBranchDetails] = useState<BankBranchSelection>();
  const bankBranch = chosenBranch ?? {
    ...BankBranchdefault,
    branch: { branchCode: '', branchName: ownBranch ?? '' },
  };
  return {
    fieldProps: { switchValue, updateSwitch, rmValue, setRmCode, bankBranch, setBranchDetails },
    /** Sent with the booking. */
    referral: { rmReferralCode: switchValue ? rmValue : '', branchCode: bankBranch.branch.branchCode },
  };
}
