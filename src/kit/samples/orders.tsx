import { useState } from 'react';
import { CutTimeModal } from '#/features/cart/CutTimeModal';
import {
  COMMISSION,
  CommissionTermAndCondtionModal,
} from '#/features/cart/payment/CommissionTermAndCondtionModal';
import { PurchaseOtp } from '#/features/otp/PurchaseOtp';
import type { OtpQuestion } from '#/features/otp/useOtpStep';
import type { KitSample } from '../sample';

interface CodeSheetProps {
  isVisible: boolean;
  hide: () => void;
  question: OtpQuestion;
}

/** 123456 is right; the second wrong code is the last. */
function CodeSheet({ isVisible, hide, question }: CodeSheetProps) {
  const [open] = useState({ question, answer: hide });
  const [service] = useState(() => {
    let left = 2;
    const verify = async (code: string) => {
      if (code === '123456') return { cartUniqueId: undefined };
      left -= 1;
      throw { message: 'Invalid OTP', extra: left ? { OTPVerificationCount: left } : { systemcode: 1406 } };
    };
    return { send: async () => {}, verify };
  });
  return <PurchaseOtp open={isVisible ? open : null} service={service} />;
}

const mobile = { reference: 'm', sentTo: 'Please enter the OTP sent to ******3210' };
const email = { reference: 'e', sentTo: 'Please enter the OTP sent to k***k@example.com' };

export const orders: KitSample[] = [
  {
    name: 'CommissionTermAndCondtionModal',
    group: 'Orders',
    open: (isVisible, hide) => (
      <CommissionTermAndCondtionModal
        isVisible={isVisible}
        onClose={hide}
        onAccept={hide}
        itemActiveIndex={isVisible ? COMMISSION : -1}
      />
    ),
  },
  {
    name: 'CutTimeModal',
    group: 'Orders',
    open: (isVisible, hide) => <CutTimeModal isVisible={isVisible} onClose={hide} />,
  },
  {
    name: 'PurchaseOtp',
    group: 'Orders',
    open: (isVisible, hide) => (
      <CodeSheet {...{ isVisible, hide }} question={{ addresses: { mobile, email }, channel: 'mobile' }} />
    ),
  },
  {
    name: 'PurchaseOtp, no number',
    group: 'Orders',
    open: (isVisible, hide) => (
      <CodeSheet {...{ isVisible, hide }} question={{ addresses: { email }, channel: 'mobile' }} />
    ),
  },
];
