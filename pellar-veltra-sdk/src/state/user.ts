/** The customer, as this visit knows them. */
export interface SdkUser {
  /** The aggregator's; empty until they have signed in there. */
  id: string;
  countryCode: string;
  mobileNumber: string;
  /** What the next consent is asked for under. */
  consentHandle: string;
  /** Opens the bank's back-end. */
  token: string;
  /** Of the session at the aggregator. */
  sessionId: string;
  signedInUser: boolean;
  pan: string;
}
