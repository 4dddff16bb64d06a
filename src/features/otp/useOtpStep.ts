import { useNavigationType } from '#/core/navigation';
import { showErrorToast, showSuccessToast } from '#/core/toasts';
import { useQuestion } from '#/core/useQuestion';

export type OtpChannel = 'mobile' | 'email';

/** Where a code can go. */
export interface OtpAddress {
  /** By which the bank knows the code that goes there. */
  reference: string;
  /** Tells the customer where to look for it. */
  sentTo: string;
}

/** One that is missing isn't linked to the customer. */
export type OtpAddresses = Partial<Record<OtpChannel, OtpAddress>>;

/** What is confirmed decides how its code is sent and checked. */
export interface OtpService<Verified> {
  /** Gives false when there is nothing left to confirm. */
  send: (reference: string) => Promise<unknown>;
  /** Each code that is sent has attempts of its own. */
  renewsAttempts?: boolean;
  verify: (code: string, reference: string) => Promise<Verified>;
}

export interface OtpQuestion {
  addresses: OtpAddresses;
  /** Where the first code goes. */
  channel: OtpChannel;
}

/**
 * Lets a course of steps stop until the customer has confirmed it with a code. Each kind of change has a hook of its own
 * over this one (`useNomineeOtp`, `useTransactionOtp`), and a sheet that the screen shows: `<Sheet {...otp} />`.
 */
export function useOtpStep<Verified, Answer>(service: OtpService<Verified>) {
  const navigation = useNavigationType();
  const { open, ask } = useQuestion<OtpQuestion, Answer | undefined>();

  /** Asks for the code that `send` sends. When none went out, that is shown, and nothing is answered. */
  const askAfter = async (send: () => Promise<OtpAddresses>, channel: OtpChannel = 'mobile') => {
    let addresses: OtpAddresses;
    try {
      addresses = await send();
    } catch (error) {
      showErrorToast(error);
      return undefined;
    }
    // Whoever has left meanwhile is asked for nothing.
    if (!navigation.isFocused()) return undefined;
    if (addresses[channel]) showSuccessToast('otp_authentication.otpSent');
    return ask({ addresses, channel });
  };
  /** Sends a code to an address that the bank has named before, and asks for it. */
  const confirm = (addresses: OtpAddresses, channel: OtpChannel = 'mobile') =>
    askAfter(async () => {
      const address = addresses[channel];
      if (address) await service.send(address.reference);
      return addresses;
    }, channel);

  return { service, open, askAfter, confirm };
}

/** What a sheet needs of the step. */
export type OtpStep<Verified, Answer> = Pick<
  ReturnType<typeof useOtpStep<Verified, Answer>>,
  'service' | 'open'
>;
