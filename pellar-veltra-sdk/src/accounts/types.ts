import { array, dictionary, type Infer, object, required, string } from '#/core/schema';

const fields = {
  accType: string,
  /** The reference of the account while it is being added. */
  accRefNumber: required(string),
  maskedAccNumber: required(string),
  FIType: required(string),
  fipId: string,
  fipName: string,
};

/** An account that a bank found for the customer. */
export const DiscoveredAccount = object({ ...fields, linkRefNumber: string });

/** An account that the customer has linked: consent is given under its link reference. */
export const LinkedAccount = object({ ...fields, linkRefNumber: required(string) });

/** An account, with its state in the current visit. */
export interface AggregatorAccount extends Infer<typeof DiscoveredAccount> {
  selected?: boolean;
  linked?: boolean;
  /** Consent has been given for it. */
  approved?: boolean;
  entityLogoUri?: string;
}

/** A bank or a depository, with the fields that a request to it needs. */
export interface Provider {
  fipId: string;
  fipName: string;
}

/** A bank of the bank list. */
export const FipRecord = object({
  fipId: required(string),
  fipName: required(string),
  fiTypes: array(required(string)),
  /** "Y" if the bank may be offered to customers. */
  enable: string,
  images: object({ icon_square: string }),
  lowSuccessRatio: value => value === true,
});
export type FipRecord = Infer<typeof FipRecord>;

/** The bank list, by provider id. */
export const BankList = dictionary(FipRecord);
export type BankList = Infer<typeof BankList>;

/** The outcome of the consent for one account. */
export interface ConsentResponse extends AggregatorAccount {
  linkRefNumber: string;
  /** The consent handle under which it was requested. */
  handleId: string;
  /** The id of the request. A late answer refers to it. */
  mid: string;
  status: 'SUCCESS' | 'FAILURE' | 'PENDING';
}

/** A bank or depository, with the accounts that it found. */
export interface DiscoveredBank extends Provider {
  entityLogoUri?: string;
  accounts: AggregatorAccount[];
  /** The customer has chosen it. */
  selected?: boolean;
  /** There is consent for every account. */
  allLinked?: boolean;
}
