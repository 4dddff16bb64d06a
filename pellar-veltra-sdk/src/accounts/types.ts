import { array, dictionary, type Infer, object, required, string } from '#/core/schema';

const fields = {
  accType: string,
  /** The aggregator's name for it while it is being added. */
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

/** One account on its way through the screens. */
export interface AggregatorAccount extends Infer<typeof DiscoveredAccount> {
  selected?: boolean;
  linked?: boolean;
  /** Consent has been given for it. */
  approved?: boolean;
  entityLogoUri?: string;
}

/** A bank or a depository, as far as a question to it needs. */
export interface Provider {
  fipId: string;
  fipName: string;
}

/** A bank of the bank list. */
export const FipRecord = object({
  fipId: required(string),
  fipName: required(string),
  fiTypes: array(required(string)),
  /** "Y" when customers may be offered it. */
  enable: string,
  images: object({ icon_square: string }),
  lowSuccessRatio: value => value === true,
});
export type FipRecord = Infer<typeof FipRecord>;

/** The bank list, by provider id. */
export const BankList = dictionary(FipRecord);
export type BankList = Infer<typeof BankList>;

/** What became of the consent for one account. */
export interface ConsentResponse extends AggregatorAccount {
  linkRefNumber: string;
  /** The consent handle under which it was asked for. */
  handleId: string;
  /** The message that asked; a late answer names it. */
  mid: string;
  status: 'SUCCESS' | 'FAILURE' | 'PENDING';
}

/** A bank or depository that was asked, with what it found. */
export interface DiscoveredBank extends Provider {
  entityLogoUri?: string;
  accounts: AggregatorAccount[];
  /** The customer has chosen it. */
  selected?: boolean;
  /** There is consent for every account. */
  allLinked?: boolean;
}
