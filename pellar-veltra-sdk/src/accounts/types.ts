import { list, needed, type Read, record, table, text } from '#/core/records';

const fields = {
  accType: text,
  /** The aggregator's name for it while it is being added. */
  accRefNumber: needed(text),
  maskedAccNumber: needed(text),
  FIType: needed(text),
  fipId: text,
  fipName: text,
};

/** An account that a bank found for the customer. */
export const DiscoveredAccount = record({ ...fields, linkRefNumber: text });

/** An account that the customer has linked: consent is given under its link reference. */
export const LinkedAccount = record({ ...fields, linkRefNumber: needed(text) });

/** One account on its way through the screens. */
export interface AggregatorAccount extends Read<typeof DiscoveredAccount> {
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
export const FipRecord = record({
  fipId: needed(text),
  fipName: needed(text),
  fiTypes: list(needed(text)),
  /** "Y" when customers may be offered it. */
  enable: text,
  images: record({ icon_square: text }),
  lowSuccessRatio: value => value === true,
});
export type FipRecord = Read<typeof FipRecord>;

/** The bank list, by provider id. */
export const BankList = table(FipRecord);
export type BankList = Read<typeof BankList>;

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
