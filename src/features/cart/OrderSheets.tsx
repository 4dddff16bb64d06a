import { KycGateSheets } from '#/features/kyc/KycGateSheets';
import { PurchaseOtp } from '#/features/otp/PurchaseOtp';
import type { OrderPath } from './useOrderPath';

/** What a customer is asked on the way that `useOrderPath` leads. */
export const OrderSheets = ({ otp, gate }: Pick<OrderPath, 'otp' | 'gate'>) => (
  <>
    <PurchaseOtp {...otp} />
    <KycGateSheets {...gate} messagePage="Review Investment Details" />
  </>
);
