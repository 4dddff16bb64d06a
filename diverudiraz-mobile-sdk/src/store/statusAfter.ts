import { ok, type SdkApiResult } from '../backend/result';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

interface PhaseAction {
  payload?: unknown;
  meta: { requestStatus: 'pending' | 'fulfilled' | 'rejected' };
}

/**
 * How a request stands after one of its actions:
 *
 *   builder.addMatcher(isAsyncThunkAction(getMenuData), (state, action) => {
 *     state.menuEntityStatus = statusAfter(state.menuEntityStatus, action);
 *   });
 */
export function statusAfter(status: ApiStatus, { meta, payload }: PhaseAction): ApiStatus {
  if (meta.requestStatus === 'pending') return { ...status, loading: true };
  const result = meta.requestStatus === 'fulfilled' ? (payload as SdkApiResult) : undefined;
  return { ...InitialApiStatus, success: ok(result), error: !ok(result), message: result?.message };
}
