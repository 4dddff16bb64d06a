import { boolean } from '#/core/schema';

/**
 * The result of every call to the passbook's back-end; calls never throw. The reply's own fields stand beside these
 * three, still unchecked: parse what a screen needs with a schema of `#/core/schema`.
 */
export interface SdkApiResult {
  success: boolean;
  /** Only set if the reply could be parsed. */
  httpStatus?: number;
  message?: string;
  [field: string]: unknown;
}

/** Whether a call has succeeded. */
export const ok = (result?: SdkApiResult): result is SdkApiResult => boolean(result?.success) === true;
