import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DeviceRecord } from '../session/device';
import { SecureStorageKeys, secureStorage } from '../session/secureStorage';
import type { ToastType } from '../settings/constants';
import type { CmsCommonMisc, ContentVersion } from '../settings/content';
import type { StringKey } from '../settings/strings';
import { EnglishStrings, getTranslations, type Strings } from '../settings/strings';
import { clearCustomerData } from './clearCustomerData';
import type { AppDispatch, RootState } from './state';

export interface ToastConfig {
  visible: boolean;
  /** Milliseconds until the toast disappears by itself. */
  timer?: number;
  type?: ToastType;
  message?: string;
}

export interface BottomSheetConfig {
  visible: boolean;
  title?: string;
  message?: string;
  buttonText?: string;
}

/** A logged event. */
export interface SdkLogEntry {
  event: string;
  type: string;
  [field: string]: unknown;
}

export interface AppState {
  config: Partial<DeviceRecord>;
  translations: Strings;
  cmsVersion: Partial<ContentVersion>;
  cmsCommonMisc: CmsCommonMisc;
  toastConfig: ToastConfig;
  bottomSheetConfig: BottomSheetConfig;
  sdkLogs: SdkLogEntry[];
  /** Undefined or null: the customer has never chosen, and sees their amounts. */
  hideBalance?: boolean | null;
  channel: string;
  /** The kinds of account that the channel offers: DEPOSIT, EQUITIES, ETF. */
  channelAssetMapping: string[];
}

/** What belongs to one customer. */
const customerFields = {
  toastConfig: { visible: false, timer: 3000 },
  bottomSheetConfig: { visible: false },
  sdkLogs: [],
  channelAssetMapping: ['DEPOSIT', 'EQUITIES', 'ETF'],
} satisfies Partial<AppState>;

const initialState: AppState = {
  ...customerFields,
  config: {},
  translations: EnglishStrings,
  cmsVersion: {},
  cmsCommonMisc: { logging: ['ERROR', 'API', 'WEBSOCKET', 'SDK'] },
  // Until the customer's choice has been read.
  hideBalance: true,
  channel: 'APP',
};

export const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setConfig(state, { payload }: PayloadAction<DeviceRecord>) {
      state.config = payload;
    },
    /** The texts of the content service override the passbook's own. */
    setTranslations(state, { payload }: PayloadAction<Partial<Record<StringKey, string>> | undefined>) {
      state.translations = { ...getTranslations(), ...payload };
    },
    setCmsCommonMisc(state, { payload }: PayloadAction<CmsCommonMisc>) {
      const others = { ...payload.others, EQUITIES: '#37474F', MUTUAL_FUNDS: '#BA68C8' };
      state.cmsCommonMisc = { ...payload, others };
    },
    setCmsVersion(state, { payload }: PayloadAction<ContentVersion>) {
      state.cmsVersion = payload;
    },
    /** Fields that a new toast leaves out are taken from the last one. */
    showToast(state, { payload }: PayloadAction<Partial<ToastConfig>>) {
      state.toastConfig = { ...state.toastConfig, ...payload, visible: true };
    },
    hideToast(state) {
      state.toastConfig.visible = false;
    },
    showBottomSheet(state, { payload }: PayloadAction<Partial<BottomSheetConfig>>) {
      state.bottomSheetConfig = { ...state.bottomSheetConfig, ...payload, visible: true };
    },
    hideBottomSheet(state) {
      state.bottomSheetConfig.visible = false;
    },
    /** The content settings say which types are logged. */
    addSdkLog(state, { payload }: PayloadAction<SdkLogEntry>) {
      if (state.cmsCommonMisc.logging?.includes(payload.type)) state.sdkLogs.push(payload);
    },
    clearSdkLogs(state) {
      state.sdkLogs = [];
    },
    setHideBalance(state, { payload }: PayloadAction<boolean | null>) {
      state.hideBalance = payload;
    },
    setChannel(state, { payload }: PayloadAction<string>) {
      state.channel = payload;
    },
    setChannelAssetMapping(state, { payload }: PayloadAction<string[]>) {
      state.channelAssetMapping = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(clearCustomerData, state => ({ ...state, ...customerFields }));
  },
});

export const {
  setConfig,
  setTranslations,
  setCmsCommonMisc,
  setCmsVersion,
  showToast,
  hideToast,
  showBottomSheet,
  hideBottomSheet,
  addSdkLog,
  clearSdkLogs,
  setHideBalance,
  setChannel,
  setChannelAssetMapping,
} = appSlice.actions;

/** Shows or hides the amounts, now and in later visits. */
export const toggleHideBalance = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const isHidden = !getState().app.hideBalance;
  secureStorage.set(SecureStorageKeys.hideBalance, isHidden);
  dispatch(setHideBalance(isHidden));
};
