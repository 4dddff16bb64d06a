import { KycGateSheets } from '#/features/kyc/KycGateSheets';
import { PurchaseOtp } from '#/features/otp/PurchaseOtp';
import type { OrderFlow } from './useOrderFlow';

/** The sheets that `useOrderFlow` needs. */
export const OrderSheets = ({ otp, gate }: Pick<OrderFlow, 'otp' | 'gate'>) => (
  <>
    <PurchaseOtp {...otp} />
    <KycGateSheets {...gate} messagePage="Review Investment Details" />
  </>
);
