import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { flag, type Read, record } from '#/core/records';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

/** How far the customer's consents have come. What is absent counts as false. */
export const ConsentStatusReply = record({
  anyConsentApproved: flag,
  dataAvailable: flag,
  /** An account is still being added. */
  accountPending: flag,
});
export type ConsentStatusReply = Read<typeof ConsentStatusReply>;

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
  /** How many polls for the first data have been made after the first one. */
  elapsedTime: number;
  /** The last of them has been made. */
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
    resetConsetApiStatus(state) {
      state.consentApiStatus = InitialApiStatus;
    },
  },
});

export const { setUserMobile, setUserPan, setConsentStatus, resetConsetApiStatus } = userSlice.actions;
