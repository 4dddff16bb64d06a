import { boolean } from '#/core/schema';

/**
 * What every call of the passbook's back-end ends with; it never throws. The reply's own fields stand beside these
 * three, and nobody has checked them yet: `read` what a screen needs with a record of `#/core/schema`.
 */
export interface SdkApiResult {
  success: boolean;
  /** Only when an answer came that could be read. */
  httpStatus?: number;
  message?: string;
  [field: string]: unknown;
}

/** Whether a call did what was asked. Failed calls reach the slices as fulfilled ones: they tell them by this. */
export const ok = (result?: SdkApiResult): result is SdkApiResult => boolean(result?.success) === true;
