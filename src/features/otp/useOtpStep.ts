import { useAsyncDialog } from '#/core/hooks/useAsyncDialog';
import { useSameVisitCheck } from '#/core/navigation/useSameVisitCheck';
import { showErrorToast } from '#/core/toasts';
import { showOtpSent } from './showOtpSent';

export type OtpChannel = 'mobile' | 'email';

/** Where a code can go. */
export interface OtpAddress {
  /** Identifies the code at the bank. */
  reference: string;
  /** Tells the customer where the code was sent. */
  sentTo: string;
}

/** An address that is missing isn't known to the bank. */
export type OtpAddresses = Partial<Record<OtpChannel, OtpAddress>>;

/** How a code is sent and checked. It depends on what it confirms. */
export interface OtpService<Verified> {
  /** Returns false if there is nothing left to confirm. */
  send: (reference: string) => Promise<unknown>;
  /** True if the attempts are counted for each code. */
  resetsAttempts?: boolean;
  verify: (code: string, reference: string) => Promise<Verified>;
}

export interface OtpQuestion {
  addresses: OtpAddresses;
  /** The channel of the first code. */
  channel: OtpChannel;
}

/**
 * Waits until the customer has confirmed something with a code. Screens use the hooks based on this one: `useChangeOtp`,
 * or `useTransactionOtp` for orders. Each has a sheet that the screen has to show: `<Sheet {...otp} />`.
 */
export function useOtpStep<Verified, Answer>(service: OtpService<Verified>) {
  const sameVisitCheck = useSameVisitCheck();
  const { open, ask } = useAsyncDialog<OtpQuestion, Answer | undefined>();

  /** Sends a code by `send`, then asks for it. If none was sent, the customer is told, and the result is undefined. */
  const sendAndAsk = async (send: () => Promise<OtpAddresses>, channel: OtpChannel = 'mobile') => {
    const isSameVisit = sameVisitCheck();
    let addresses: OtpAddresses;
    try {
      addresses = await send();
    } catch (error) {
      showErrorToast(error);
      return undefined;
    }
    // If the customer has left meanwhile, nothing opens, even if they are back: what the code confirms may be gone.
    if (!isSameVisit()) return undefined;
    if (addresses[channel]) showOtpSent();
    return ask({ addresses, channel });
  };
  /** Sends a code to an address that the bank has already provided, then asks for it. */
  const confirm = (addresses: OtpAddresses, channel: OtpChannel = 'mobile') =>
    sendAndAsk(async () => {
      const address = addresses[channel];
      if (address) await service.send(address.reference);
      return addresses;
    }, channel);

  return { service, open, sendAndAsk, confirm };
}

/** The part that a sheet needs. */
export type OtpStep<Verified, Answer> = Pick<
  ReturnType<typeof useOtpStep<Verified, Answer>>,
  'service' | 'open'
>;
