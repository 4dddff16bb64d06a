/** The characters that formatting adds to an amount. */
export const AMOUNT_FORMAT_REGEX = /[+,₹]/g;

export const numberRegex = /^\d+$/;
export const charWithSpaceWithoutSpecialCharRegex = /^[A-Za-z\s]+$/;

export const panRegx = /^[A-Z]{5}\d{4}[A-Z]$/;
export const panNumberRegex = panRegx;
/** The full number, or its last four digits after the mask. */
export const aadhaarRegex = /^(\d{12}|XXXX - XXXX - \d{4})$/;
/** Of any country. */
export const passportRegex = /^[A-Za-z0-9]{5,30}$/;
export const drivingLicenceRegex = /^[A-Za-z0-9][A-Za-z0-9 /-]{2,24}$/;
export const emailRegex = /^[\w.%+-]+@([A-Za-z0-9-]+\.)+[A-Za-z]{2,}$/;
export const mobileRegex = /^[6-9]\d{9}$/;

/** An employee code: "A123" or "123". Only the second pattern also accepts one such as "1A23". */
export const alphaOrNumericOrAplhanumericStartWithAlpha_3_15 = /^(\d{3,15}|[A-Za-z][A-Za-z0-9]{2,14})$/;
export const alphaNumericWithFirstCharcterAlphaOrNumeric_3_15 = /^[A-Za-z0-9]{3,15}$/;

/** Finds the bold parts of a text (group 2), and its links (group 3 is the URL, group 4 the text). */
export const boldOrLinkTagWithHrefRegxInString =
  /(<b>(.*?)<\/b>)|<a(?:\s+href=(?:"|\{'?)(.*?)(?:"|'?\}))?>(.*?)<\/a>/gs;
