import { create } from 'zustand';
import type { Id } from './schema';
import type {
  AnalyticsEvent,
  AppFirestoreConfigs,
  AppUser,
  BackgroundDownloadData,
  BusinessDay,
  CutoffItem,
  DeepLinkStatus,
  DeviceInfo,
  EuinValidation,
  FCServerStatus,
  FundHouse,
  GlobalOptions,
  GoalCategory,
  JourneyData,
  MaliciousApp,
  PlacedGroup,
  RiskProfile,
  SentOrder,
  ThreatScanEvent,
  UtmParams,
} from './types';

/** The fields that stay when a customer signs out. */
const appFields = {
  // The phone
  deviceInfo: null as DeviceInfo | null,
  unModifiedDeviceDetail: null as DeviceInfo | null,
  isDevice: false,
  /** The customer has abandoned an MPIN reset. `cleanUpInterruptedSignIn` ends its session. */
  resetDevice: false,
  isLoggedFromAnotherDevice: false,
  holdingsPresent: false,
  fcmToken: null as string | null,
  isBiometricsEnabled: false,
  biometricToken: null as string | null,
  appLang: 'en',
  isEnablePermissionModal: false,
  isRedirectedFromLogout: false,
  lookoutNetworkData: null as ThreatScanEvent | null,
  lookoutMaliciousAppData: null as MaliciousApp[] | null,
  /** Cart items that were to be placed right away, and haven't been confirmed (yet). */
  unconfirmedOrders: [] as number[],
  /** The orders of the last day, without those that the bank has refused. */
  ordersSent: [] as SentOrder[],

  // Master data
  globalOptionData: null as GlobalOptions | null,
  profiles: [] as RiskProfile[],
  serviceProviderLogo: null as Record<number, string> | null,
  goalLogo: null as Record<number, string> | null,
  goalLogoData: null as GoalCategory[] | null,
  businessCalendarDate: null as BusinessDay[] | null,

  // Remote configuration. New settings need no field of their own: they are read from the first one.
  appFirestoreConfigs: null as AppFirestoreConfigs | null,
  isKelvaneEnabled: false,
  isPrmFeatureEnabled: false,
  isZtrFeatureEnabled: false,
  isInsuranceToShow: false,
  isNestoraWomanEnabled: false,
  isLuminaraModalEnabled: false,
  isCapitalGainEnabled: false,
  depositInterestTenures: null as JourneyData | null,
  fcServerStatus: null as FCServerStatus | null,

  // Links that wait until they can be opened
  deepLinkStatus: null as DeepLinkStatus | null,
  utmParams: null as UtmParams | null,

  // Fields that no screen reads
  basicDataLoaded: false,
  amcGlobalData: [] as FundHouse[],
  goalPlanListApiData: null as GoalCategory[] | null,
};

/**
 * The progress of a sign-in or sign-up. It survives a failed attempt, and is cleared with the session that it leads to.
 */
export const signInFields = {
  // How far the sign-up or the reset of the MPIN has come
  /** The customer is setting a new MPIN, because they forgot the old one or want to change it. */
  forgotMpin: null as boolean | null,
  /** They are changing it in the settings. */
  pinFromSetting: false,
  pan: null as string | null,
  DOB: null as string | null,
  accountNumber: null as string | null,

  // What a guest has chosen, to continue with once they have signed in
  preLoginId: null as Id | null,
  preLoginGoal: false,
  preLoginFd: false,
  preLoginInsurance: false,
  preLoginInsuranceRouteObject: null as JourneyData | null,
  preLoginModel: false,
  isCasFlow: null as boolean | null,
  fromReviewInvestment: false,
  goalParamData: null as JourneyData | null,
  investmentRouteData: null as JourneyData | null,

  // Fields that no screen reads
  isMFflow: null as boolean | null,
  preLoginInstrumentId: null as number | null,
  preLoginUnclassifiedGoalId: null as number | null,
};

/** The fields that are cleared when the customer signs out. Add new ones here. */
export const customerFields = {
  // The customer
  user: null as AppUser | null,
  savedRiskProfile: null as RiskProfile | null,
  /** Whether the customer has holdings. Null if that isn't known. */
  marketValue: null as boolean | null,
  refreshCount: 0,
  isVisibleResumeOnboarding: false,
  /** The customer has just confirmed the code. Going back from the next step ends this sign-in. */
  verifyingExistingUser: false,

  // The cart and orders
  /** Placed since the order button was pressed last. */
  cartData: null as PlacedGroup[] | null,
  /** The funds in the baskets under review. */
  cartListData: [] as JourneyData[],
  addMoreScheme: null as { addMoreScheme: JourneyData[]; count: number } | null,
  /** The SIPs that the bank has moved. Baskets take the new dates from here. */
  addConfirmCartCutoffData: null as CutoffItem[] | null,
  /** The same SIPs, as long as the cart shows a note about them. */
  addDateAndId: [] as CutoffItem[],
  euinValidatedObj: null as EuinValidation | null,

  // Where the customer is
  currentChannel: '',
  pageLoadObj: null as AnalyticsEvent | null,
  prevRoute: null as string | null,
  currentBottomTabIndex: 0,
  currentDashboardTabIndex: 0,
  tabInitialValue: 0,
  isTransactionPresent: false,
  isReloadSIPCalendar: true,

  // Outside holdings and reports
  isDematIncludingMutualFundChecked: false,
  bgDownloadDataCG: { countOfBackgroundThread: 0, downloadData: {} } as BackgroundDownloadData,

  // Fields that no screen reads
  goalRebalancingId: null as number | null,
  editDoneBtnPressed: false,
  isCartItemBlank: false,
  transactionApiData: null as JourneyData | null,
  cartItemsData: null as JourneyData | null,
  editCartData: null as JourneyData | null,
  isDematRefreshed: false,
  dematSyncData: { latestDataPullStatus: '', latestDataPullDate: '' },
  has_loadedBefore: false,
  skip_intro_screen: false,
  riskProfileTableID: null as Id | null,
  unclassifiedGoalId: null as number | null,
  currentGoalType: null as string | null,
  currentDashboardHoldingType: 'Product type',
  skipNowForFD: null as boolean | null,
  transactionRefNo: null as string | null,
  currentModule: null as { module: string; pagename: string; channel: string } | null,
  previousBottomTabIndex: 0,
  bosCode: null as string | null,
  countOfCGDownloadedInBG: 0,
};

const initialState = { ...appFields, ...signInFields, ...customerFields };

type StoreFields = typeof initialState;

/** Each field has one setter, and each setter changes one field. */
const setterOf = {
  deviceInfo: 'setDeviceInfo',
  unModifiedDeviceDetail: 'setUnModifiedDeviceDetail',
  isDevice: 'setDeviceType',
  resetDevice: 'setResetDevice',
  isLoggedFromAnotherDevice: 'setIsLoggedFromAnotherDevice',
  holdingsPresent: 'setHoldingsPresent',
  fcmToken: 'setFcmToken',
  isBiometricsEnabled: 'setBiometricsEnable',
  biometricToken: 'setBiometricToken',
  appLang: 'setAppLanguage',
  basicDataLoaded: 'setBasicDataLoaded',
  isEnablePermissionModal: 'setIsEnablePermissionModal',
  isRedirectedFromLogout: 'setIsRedirectedFromLogout',
  lookoutNetworkData: 'setLookoutNetworkData',
  lookoutMaliciousAppData: 'setLookoutMaliciousAppData',
  unconfirmedOrders: 'setUnconfirmedOrders',
  ordersSent: 'setOrdersSent',
  globalOptionData: 'setGlobalOptionData',
  profiles: 'setProfile',
  amcGlobalData: 'setGlobalAmcData',
  serviceProviderLogo: 'setServiceProviderLogo',
  goalLogo: 'setGoalLogo',
  goalLogoData: 'setGoalLogoData',
  goalPlanListApiData: 'setGoalPlanListApiData',
  businessCalendarDate: 'setBusinessCalendarDate',
  appFirestoreConfigs: 'setAppFirestoreConfigs',
  isKelvaneEnabled: 'setIsKelvaneEnabled',
  isPrmFeatureEnabled: 'setIsPrmFeatureEnabled',
  isZtrFeatureEnabled: 'setIsZtrFeatureEnabled',
  isInsuranceToShow: 'setIsInsuranceToShow',
  isNestoraWomanEnabled: 'setIsNestoraWomanEnabled',
  isLuminaraModalEnabled: 'setIsLuminaraModalEnabled',
  isCapitalGainEnabled: 'setIsCapitalGainEnabled',
  depositInterestTenures: 'setDepositInterestTenures',
  fcServerStatus: 'setFCServerStatus',
  deepLinkStatus: 'setDeepLinkStatus',
  utmParams: 'setUtmParams',
  forgotMpin: 'setForgotMpin',
  pinFromSetting: 'setPinFromSetting',
  verifyingExistingUser: 'setVerifiyingExistingUser',
  pan: 'setPanDetail',
  DOB: 'setDOB',
  accountNumber: 'setAccountNumber',
  isMFflow: 'setIsMFflow',
  preLoginId: 'setPreLoginId',
  preLoginGoal: 'setPreLoginGoal',
  preLoginFd: 'setPreLoginFd',
  preLoginInsurance: 'setPreLoginInsurance',
  preLoginInsuranceRouteObject: 'setPreLoginInsuranceRouteObject',
  preLoginModel: 'setPreLoginModel',
  preLoginInstrumentId: 'setPreLoginInstrumentId',
  preLoginUnclassifiedGoalId: 'setpreLoginUnclassifiedGoalId',
  isCasFlow: 'setCasFlow',
  fromReviewInvestment: 'setFromReviewInvestment',
  goalParamData: 'setGoalParamData',
  investmentRouteData: 'setInvestmentRouteData',
  user: 'setUser',
  savedRiskProfile: 'setSavedRiskProfile',
  marketValue: 'setMarketValue',
  refreshCount: 'setRefreshCount',
  isVisibleResumeOnboarding: 'setVisibleResumeOnboarding',
  cartData: 'setCartData',
  isCartItemBlank: 'setIsCartItemBlank',
  transactionApiData: 'setTransactionApiData',
  cartItemsData: 'setCartItemsData',
  editCartData: 'setEditCartData',
  cartListData: 'setCartListData',
  addMoreScheme: 'setAddMoreScheme',
  addConfirmCartCutoffData: 'setAddConfirmCartCutoffData',
  addDateAndId: 'setAddDateAndId',
  goalRebalancingId: 'setGoalRebalancingId',
  euinValidatedObj: 'setEuinValidatedObj',
  editDoneBtnPressed: 'setEditDoneBtnPressed',
  currentChannel: 'setCurrentChannel',
  currentModule: 'setCurrentModule',
  pageLoadObj: 'setPageLoadObj',
  prevRoute: 'setCurrRoute',
  currentBottomTabIndex: 'setCurrentBottomTabIndex',
  previousBottomTabIndex: 'setPreviousBottomTabIndex',
  currentDashboardTabIndex: 'setCurrentDashboardTabIndex',
  tabInitialValue: 'setTabInitialValue',
  isTransactionPresent: 'setIsTransactionPresent',
  isReloadSIPCalendar: 'setIsReloadSIPCalendar',
  bosCode: 'setbosCode',
  isDematRefreshed: 'setIsDematRefreshed',
  isDematIncludingMutualFundChecked: 'setIsDematIncludingMutualFundChecked',
  dematSyncData: 'setDematSyncData',
  countOfCGDownloadedInBG: 'setCountOfCGDownloadedInBG',
  bgDownloadDataCG: 'setBgDownloadDataCG',
  has_loadedBefore: 'setLoadedBefore',
  skip_intro_screen: 'setSkipIntro',
  riskProfileTableID: 'setRiskProfileTableID',
  unclassifiedGoalId: 'setUnclassifiedGoalId',
  currentGoalType: 'setGoalType',
  currentDashboardHoldingType: 'setCurrentDashboardHoldingType',
  skipNowForFD: 'setskipNowForFD',
  transactionRefNo: 'setTransactionRefNo',
} as const satisfies Record<keyof StoreFields, string>;

type Setters = {
  [Field in keyof StoreFields as (typeof setterOf)[Field]]: (value: StoreFields[Field]) => void;
};

export type StoreState = StoreFields & Setters;

/**
 * The state that any screen may need while the app runs. Whatever must outlive a restart is in the cache, and the
 * bank's replies are in the query cache.
 */
export const useStore = create<StoreState>()(set => ({
  ...initialState,
  ...(Object.fromEntries(
    Object.entries(setterOf).map(([field, setter]) => [setter, (value: unknown) => set({ [field]: value })]),
  ) as Setters),
}));
