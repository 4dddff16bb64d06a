import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { boolean, type Infer, object } from '#/core/schema';
import { SdkApiClient } from '../backend/client';
import { ok, type SdkApiResult } from '../backend/result';
import { saveTokens } from '../session/tokens';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';
import { Urls } from '../settings/urls';
import { handleRequest } from './handleRequest';
import type { RootState } from './state';

/** The status of the customer's consents. Missing fields count as false. */
export const ConsentStatusReply = object({
  anyConsentApproved: boolean,
  dataAvailable: boolean,
  /** An account is still being added. */
  accountPending: boolean,
});
export type ConsentStatusReply = Infer<typeof ConsentStatusReply>;

export interface UserState {
  /** Without the dialling code. */
  mobileNumber: string;
  panNumber: string;
  countryCode: string;
  generateOtpStatus: ApiStatus;
  verifyOtpStatus: ApiStatus;
  consentApiStatus: ApiStatus;
  /** The last good answer. */
  consentStatus?: ConsentStatusReply;
  /** How many polls for the first data have ended, not counting the first one. */
  elapsedTime: number;
  /** The last poll has ended. */
  longPollingReachedExceed: boolean;
}

const initialState: UserState = {
  mobileNumber: '',
  panNumber: '',
  countryCode: '+91',
  generateOtpStatus: InitialApiStatus,
  verifyOtpStatus: InitialApiStatus,
  consentApiStatus: InitialApiStatus,
  elapsedTime: 0,
  longPollingReachedExceed: false,
};

export const getConsentStatus = createAsyncThunk('user/consentStatus', () =>
  SdkApiClient.get(Urls.getConsentStatus),
);

/** Sends the customer a code. */
export const generateOtp = createAsyncThunk('user/generateOtp', (_: undefined, { getState }) => {
  const { mobileNumber, countryCode } = (getState() as RootState).user;
  return SdkApiClient.post(Urls.generateOtp, { contactNumber: mobileNumber, countryCode });
});

/** Signs the customer on by that code. The session is stored before the success is reported. */
export const verifyOtp = createAsyncThunk('user/verifyOtp', async (otp: string, { getState }) => {
  const { user, app } = getState() as RootState;
  const result = await SdkApiClient.post(Urls.verifyOtp, {
    otp,
    deviceUniqueId: app.config.deviceId,
    mobile: user.mobileNumber,
    countryCode: user.countryCode,
    channel: app.channel,
  });
  return ok(result) && !(await saveTokens(result)) ? { success: false } : result;
});

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUserMobile(state, { payload }: PayloadAction<string>) {
      state.mobileNumber = payload;
    },
    setUserPan(state, { payload }: PayloadAction<string>) {
      state.panNumber = payload;
    },
    setConsentStatus(state, { payload }: PayloadAction<ConsentStatusReply | undefined>) {
      state.consentStatus = payload;
    },
    setLongPollingReachExceed(state, { payload }: PayloadAction<boolean>) {
      state.longPollingReachedExceed = payload;
    },
    setElapsedTime(state, { payload }: PayloadAction<number>) {
      state.elapsedTime = payload;
    },
    resetGenerateOtpStatus(state) {
      state.generateOtpStatus = InitialApiStatus;
    },
    resetVerifyOtpStatus(state) {
      state.verifyOtpStatus = InitialApiStatus;
    },
    resetConsetApiStatus(state) {
      state.consentApiStatus = InitialApiStatus;
    },
  },
  extraReducers: builder => {
    handleRequest(builder, getConsentStatus, {
      statusOf: state => state.consentApiStatus,
      parse: ConsentStatusReply,
      save(state, reply) {
        state.consentStatus = reply;
      },
    });
    const parse = (reply: SdkApiResult) => reply;
    handleRequest(builder, generateOtp, { statusOf: state => state.generateOtpStatus, parse });
    handleRequest(builder, verifyOtp, { statusOf: state => state.verifyOtpStatus, parse });
  },
});

export const {
  setUserMobile,
  setUserPan,
  setConsentStatus,
  setLongPollingReachExceed,
  setElapsedTime,
  resetGenerateOtpStatus,
  resetVerifyOtpStatus,
  resetConsetApiStatus,
} = userSlice.actions;
