import { KycGateSheets } from '#/features/kyc/KycGateSheets';
import { PurchaseOtp } from '#/features/otp/PurchaseOtp';
import type { OrderPath } from './useOrderPath';

/** The sheets that `useOrderPath` needs. */
export const OrderSheets = ({ otp, gate }: Pick<OrderPath, 'otp' | 'gate'>) => (
  <>
    <PurchaseOtp {...otp} />
    <KycGateSheets {...gate} messagePage="Review Investment Details" />
  </>
);
