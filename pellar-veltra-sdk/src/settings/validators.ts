const PREFIX = String.raw`(\+\d{1,3}[- ]?)?`;
const MOBILE = new RegExp(`^${PREFIX}\\d{10}$`);
const OTP = new RegExp(`^${PREFIX}\\d{6,8}$`);

const isBlank = (text: string) => /^ *$/.test(text);

// Empty input is valid: code that requires a text checks for that separately.

export const validateMobileNumber = (text: string) => isBlank(text) || MOBILE.test(text);

export const validateOtp = (text: string) => isBlank(text) || OTP.test(text);

/** Whether a text contains a space or a punctuation mark. */
export const specialChar = (text: string) => /[ -/:-@[-`{-~]/.test(text);

/** Five letters, four digits, one letter. */
export const validatePan = (text: string) => /^[a-z]{5}\d{4}[a-z]$/i.test(text);
