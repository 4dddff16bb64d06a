import type { InvestorNominee } from '#/bank/nominees/types';
import { getNumericText, withoutSpaces } from '#/components/global/text/strings';
import type { TextKey } from '#/core/i18n/i18n';
import { aadhaarRegex, drivingLicenceRegex, panRegx, passportRegex } from '#/core/validation/patterns';

export type Residency = 'INDIAN' | 'NRI';

/** In the order in which they are offered. */
const OFFERED = {
  INDIAN: ['PAN', 'AADHAAR', 'DL'],
  NRI: ['PASSPORT', 'PAN', 'DL', 'AADHAAR'],
} as const;
export type IdentityDocument = (typeof OFFERED)['NRI'][number];

/** The nominee's residency, with a document that proves their identity. */
export interface Identity {
  is_indian_resident: Residency;
  /** Undefined if the document on record isn't possible for this residency. */
  resident_indentity_doc?: IdentityDocument;
  /** As shown in the field. An Aadhaar number starts with a mask. */
  residence_identity: string;
}

/** The mask before an Aadhaar number. Only the last four digits are ever asked for. */
export const AADHAAR_MASK = 'XXXX - XXXX - ';

/** For each document: the bank's code, the maximum length of its number, and the pattern. */
export const DOCUMENTS: Record<
  IdentityDocument,
  { code: number; label: TextKey; maxLength: number; pattern: RegExp; problem: TextKey; testId: string }
> = {
  PASSPORT: {
    code: 1,
    label: 'nri_kyc.passport',
    maxLength: 30,
    pattern: passportRegex,
    problem: 'common.errors.forms.invalid_passport_number',
    testId: 'passport',
  },
  PAN: {
    code: 3,
    label: 'common.pan',
    maxLength: 10,
    pattern: panRegx,
    problem: 'common.errors.forms.invalid_pan',
    testId: 'pan',
  },
  DL: {
    code: 5,
    label: 'nri_kyc.driving_license',
    maxLength: 25,
    pattern: drivingLicenceRegex,
    problem: 'common.errors.forms.invalid_dl_number',
    testId: 'driving_license',
  },
  AADHAAR: {
    code: 6,
    label: 'auth.aadhaar',
    maxLength: AADHAAR_MASK.length + 4,
    pattern: aadhaarRegex,
    problem: 'common.errors.forms.invalid_aadhaar_number',
    testId: 'aadhaar',
  },
};

export const documentsFor = (residency: Residency): readonly IdentityDocument[] => OFFERED[residency];

const emptyNumberOf = (document?: IdentityDocument) => (document === 'AADHAAR' ? AADHAAR_MASK : '');

type OnRecord = Partial<Pick<InvestorNominee, 'isIndianResident' | 'nomineeIdType' | 'nomineeIdNumber'>>;

/** The field's value for a document: the number on record, or an empty one. */
function numberOf(document: IdentityDocument | undefined, { nomineeIdType, nomineeIdNumber = '' }: OnRecord) {
  const isOnRecord = document && DOCUMENTS[document].code === nomineeIdType;
  return emptyNumberOf(document) + (isOnRecord ? nomineeIdNumber : '');
}

/**
 * The document on record is the default. If it isn't possible for this residency, the customer has to choose another.
 */
export function residentOf(residency: Residency, onRecord: OnRecord): Identity {
  const offered = documentsFor(residency);
  const document = onRecord.nomineeIdType
    ? offered.find(name => DOCUMENTS[name].code === onRecord.nomineeIdType)
    : offered[0];
  return {
    is_indian_resident: residency,
    resident_indentity_doc: document,
    residence_identity: numberOf(document, onRecord),
  };
}

export const identityOf = (onRecord: OnRecord) =>
  residentOf(onRecord.isIndianResident === false ? 'NRI' : 'INDIAN', onRecord);

/** If the same document is chosen again, its number has to be typed again. */
export const withDocument = (
  identity: Identity,
  document: IdentityDocument,
  onRecord: OnRecord,
): Identity => ({
  ...identity,
  resident_indentity_doc: document,
  residence_identity:
    document === identity.resident_indentity_doc ? emptyNumberOf(document) : numberOf(document, onRecord),
});

/** Keeps the last four digits of a pasted Aadhaar number, and the mask in front of typed ones. */
function maskedAadhaar(text: string) {
  const digits = getNumericText(text);
  if (digits.length >= 12) return AADHAAR_MASK + digits.slice(-4);
  return text.startsWith(AADHAAR_MASK) ? text : AADHAAR_MASK;
}

/** The value of the number's field after a change of its text. */
export function numberIn(document: IdentityDocument | undefined, text: string) {
  if (document === 'AADHAAR') return maskedAadhaar(text);
  return document === 'PAN' || document === 'PASSPORT' ? withoutSpaces(text) : text;
}

/** The identity in the bank's format. */
export function identityToSend({ is_indian_resident, resident_indentity_doc, residence_identity }: Identity) {
  const isIndianResident = is_indian_resident === 'INDIAN';
  if (!resident_indentity_doc) return { isIndianResident };
  const number = residence_identity.trim();
  return {
    isIndianResident,
    nomineeIdType: DOCUMENTS[resident_indentity_doc].code,
    nomineeIdNumber: resident_indentity_doc === 'AADHAAR' ? number.slice(-4) : number,
  };
}

/** A nominee's PAN must differ from all of these. */
interface OtherPans {
  investor?: string;
  guardian?: string;
  nominees: (string | undefined)[];
}

export const panOf = ({ resident_indentity_doc, residence_identity }: Identity) =>
  resident_indentity_doc === 'PAN' && residence_identity ? residence_identity : undefined;

export const panOnRecord = ({ nomineeIdType, nomineeIdNumber }: OnRecord) =>
  nomineeIdType === DOCUMENTS.PAN.code ? nomineeIdNumber : undefined;

function panProblem(pan: string, { investor, guardian, nominees }: OtherPans): TextKey | undefined {
  if (pan === investor) return 'common.nominee_pan_should_be_diff_from_investor';
  if (nominees.includes(pan)) return 'common.nominee_pan_should_be_diff_from_other_three_nominee';
  if (pan === guardian) return 'common.nominee_pan_should_be_diff_from_guardian_pan';
}

/** The error of a nominee's document, if any. */
export function identityProblem(identity: Identity, others: OtherPans): TextKey | undefined {
  const { resident_indentity_doc: document, residence_identity: number } = identity;
  if (!document || number.trim() === emptyNumberOf(document).trim())
    return 'common.errors.forms.required_field';
  if (!DOCUMENTS[document].pattern.test(number)) return DOCUMENTS[document].problem;
  const pan = panOf(identity);
  return pan ? panProblem(pan, others) : undefined;
}

/** The error of a guardian's PAN, if any. */
export function guardianPanProblem(pan: string, investor?: string, nominee?: string): TextKey | undefined {
  if (!pan) return 'common.errors.forms.required_field';
  if (!panRegx.test(pan)) return 'common.errors.forms.invalid_pan';
  if (pan === investor) return 'common.guardian_pan_should_be_diff_from_investor_pan';
  if (pan === nominee) return 'common.nominee_pan_should_be_diff_from_guardian_pan';
}
