import { isMinor } from '#/bank/nominees/rules';
import type { InvestorNominee } from '#/bank/nominees/types';
import type { TextKey } from '#/core/i18n/i18n';
import type { AppUser } from '#/core/types';
import { emailRegex, mobileRegex } from '#/core/validation/patterns';
import {
  guardianPanProblem,
  type Identity,
  identityOf,
  identityProblem,
  identityToSend,
  panOf,
  panOnRecord,
} from '../identity';

/** Details that have become mandatory after the nominee was added. */
export interface MissingDetails {
  email: string;
  contactNumber: string;
  identity: Identity;
  guardianPan: string;
}

export const hasValidEmail = ({ email = '' }: InvestorNominee) => emailRegex.test(email);

export const hasValidMobile = ({ nomineeAddress }: InvestorNominee) =>
  mobileRegex.test(nomineeAddress?.contactNumber ?? '');

export const needsGuardianPan = (nominee: InvestorNominee) =>
  isMinor(nominee) && !nominee.guardianPanCardNumber;

/** The details that are already known. A minor's missing contact details are the customer's. */
export function knownDetails(nominee: InvestorNominee, customer?: AppUser | null): MissingDetails {
  const contact = isMinor(nominee) ? customer : undefined;
  return {
    email: nominee.email?.trim() || contact?.email || '',
    contactNumber: nominee.nomineeAddress?.contactNumber?.trim() || contact?.contactNumber || '',
    identity: identityOf({}),
    guardianPan: '',
  };
}

export interface NomineeCard {
  nominee: InvestorNominee;
  details: MissingDetails;
}

export type Problems = Partial<Record<keyof MissingDetails, TextKey>>;

const contactProblem = (value: string, pattern: RegExp, problem: TextKey) => {
  if (!value.trim()) return 'common.errors.forms.required_field';
  return pattern.test(value.trim()) ? undefined : problem;
};

/** The errors of a nominee's details. No two nominees may have the same PAN, whether it is typed here or on record. */
export function problemsOf(
  { nominee, details }: NomineeCard,
  cards: NomineeCard[],
  onRecord: InvestorNominee[],
  investorPan?: string,
): Problems {
  const isOther = ({ nomineeId }: InvestorNominee) => nomineeId !== nominee.nomineeId;
  const problems: Problems = {
    email: contactProblem(details.email, emailRegex, 'common.errors.forms.invalid_email'),
    contactNumber: contactProblem(
      details.contactNumber,
      mobileRegex,
      'common.errors.forms.invalid_mobile_number',
    ),
    identity: identityProblem(details.identity, {
      investor: investorPan,
      guardian: details.guardianPan || nominee.guardianPanCardNumber,
      nominees: [
        ...cards.filter(card => isOther(card.nominee)).map(card => panOf(card.details.identity)),
        ...onRecord.filter(isOther).map(panOnRecord),
      ],
    }),
    guardianPan: needsGuardianPan(nominee)
      ? guardianPanProblem(details.guardianPan, investorPan, panOf(details.identity))
      : undefined,
  };
  return Object.fromEntries(Object.entries(problems).filter(([, problem]) => problem));
}

/** A nominee's new details, in the bank's format. */
export const nomineeDetailsToSend = ({ nominee, details }: NomineeCard) => ({
  id: nominee.nomineeId,
  nomineeAppUserId: nominee.nomineeAppUserId,
  email: details.email.trim(),
  ...identityToSend(details.identity),
  nomineeAddress: { contactNumber: details.contactNumber.trim() },
  ...(details.guardianPan && { guardianPanCardNumber: details.guardianPan }),
});
