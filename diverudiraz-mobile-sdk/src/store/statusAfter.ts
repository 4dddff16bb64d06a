import { ok, type SdkApiResult } from '../backend/result';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

interface PhaseAction {
  payload?: unknown;
  meta: { requestStatus: 'pending' | 'fulfilled' | 'rejected' };
}

/**
 * The state of a request after one of its actions:
 *
 *   builder.addMatcher(isAsyncThunkAction(generateOtp), (state, action) => {
 *     state.generateOtpStatus = statusAfter(state.generateOtpStatus, action);
 *   });
 */
export function statusAfter(status: ApiStatus, { meta, payload }: PhaseAction): ApiStatus {
  if (meta.requestStatus === 'pending') return { ...status, loading: true };
  // Calls never throw, so this means that the visit that made the request is over.
  if (meta.requestStatus === 'rejected') return InitialApiStatus;
  const result = payload as SdkApiResult;
  const { httpStatus, message } = result;
  if (ok(result)) return { ...InitialApiStatus, success: true, message };
  return { ...InitialApiStatus, error: true, isRefused: httpStatus !== undefined, message };
}
