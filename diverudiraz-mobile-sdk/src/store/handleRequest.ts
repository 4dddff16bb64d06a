import type { ActionReducerMapBuilder, AsyncThunk, Draft } from '@reduxjs/toolkit';
import { ok, type SdkApiResult } from '../backend/result';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

interface Handlers<State, Query, Result, Data> {
  /** Where the slice keeps the status of the request. */
  statusOf: (state: Draft<State>, query: Query) => ApiStatus;
  /** Parses a successful reply. If that returns undefined, the request has failed, too. */
  parse: (result: Result) => Data | undefined;
  /** Stores the parsed reply. After a failure, the old data stays. */
  save?: (state: Draft<State>, data: Data, query: Query) => void;
}

/**
 * Adds the reducers for a request. To avoid races, a late reply is dropped if there has been another request since, or
 * if the status was reset.
 */
export function handleRequest<State, Query, Result extends SdkApiResult, Data>(
  builder: ActionReducerMapBuilder<State>,
  request: Pick<AsyncThunk<Result, Query, object>, 'pending' | 'fulfilled' | 'rejected'>,
  { statusOf, parse, save }: Handlers<State, Query, Result, Data>,
) {
  builder
    .addCase(request.pending, (state, { meta }) => {
      Object.assign(statusOf(state, meta.arg), { loading: true, requestId: meta.requestId });
    })
    // Calls never throw, so this means that the visit that made the request is over.
    .addCase(request.rejected, (state, { meta }) => {
      Object.assign(statusOf(state, meta.arg), InitialApiStatus);
    })
    .addCase(request.fulfilled, (state, { meta, payload }) => {
      const status = statusOf(state, meta.arg);
      if (status.requestId !== meta.requestId) return;
      const data = ok(payload) ? parse(payload) : undefined;
      const error = data === undefined;
      const isRefused = error && payload.httpStatus !== undefined;
      const { message } = payload;
      Object.assign(status, { loading: false, success: !error, error, isRefused, message });
      if (!error) save?.(state, data, meta.arg);
    });
}
