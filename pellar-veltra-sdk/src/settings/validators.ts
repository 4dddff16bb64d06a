const PREFIX = String.raw`(\+\d{1,3}[- ]?)?`;
const MOBILE = new RegExp(`^${PREFIX}\\d{10}$`);
const OTP = new RegExp(`^${PREFIX}\\d{6,8}$`);

const isBlank = (text: string) => /^ *$/.test(text);

// Nothing typed is nothing wrong: whoever needs a text asks for that apart.

export const validateMobileNumber = (text: string) => isBlank(text) || MOBILE.test(text);

export const validateOtp = (text: string) => isBlank(text) || OTP.test(text);

/** Whether a text has a blank or a sign of punctuation. */
export const specialChar = (text: string) => /[ -/:-@[-`{-~]/.test(text);

/** Five letters, four digits, one letter. */
export const validatePan = (text: string) => /^[a-z]{5}\d{4}[a-z]$/i.test(text);
