/** The customer, as this visit knows them. */
export interface SdkUser {
  /** The customer's id at the aggregator. Empty until they have signed in there. */
  id: string;
  countryCode: string;
  mobileNumber: string;
  /** The handle under which the next consent is requested. */
  consentHandle: string;
  /** The access token for the bank's back-end. */
  token: string;
  /** The id of the session at the aggregator. */
  sessionId: string;
  signedInUser: boolean;
  pan: string;
}
