import type { AddToCartRequest, CartItem, NewCartItem } from '#/bank/cart/types';
import type { FundDetailData, SchemeListItem } from '#/bank/funds/fundRecord';
import type { InvestmentParams, NewGoal } from '#/bank/funds/types';
import type { CreateGoalRequest, GoalItem } from '#/bank/goals/types';
import type { DepositNominee, InvestorNominee } from '#/bank/nominees/types';
import type { SystematicDateSummary, SystematicPlan } from '#/bank/plans/types';
import type { Folio } from '#/bank/portfolio/folios';
import type { FolioHolding, TransactionRecord } from '#/bank/portfolio/types';
import { type RouteName, screen, screens } from '#/core/navigation/routes';
import type { Id } from '#/core/schema';
import type { TopOfMindArticle } from '#/features/articles/types';
import type {
  OrderResultParams,
  OtpVerificationParams,
  TransactionOtpParams,
} from '#/features/cart/orderTypes';
import type { DematAccount, DematHolding } from '#/features/demat/types';
import type { DepositHoldingItem } from '#/features/deposits/types';
import type { DepositLiquidationReview } from '#/features/deposits/withdrawal/review';
import type { InvestmentType } from '#/features/goals/rebalancing/additionalInvestment';
import type { GoalRebalancingResult } from '#/features/goals/rebalancing/plan';
import type { InsuranceDetailsParams, InsuranceKnowMore } from '#/features/insurance/types';
import type { SecurityTipsParams } from '#/features/onboarding/securityTips/acceptance';
import type { OtpRequest } from '#/features/onboarding/signUp/api';
import type { BankBranchSelection } from '#/features/referral/rules';
import type { PlanFilter } from '#/features/systematicPlans/planFilter';
import type { WebViewRouteParams } from './webView/types';

/** The holding from which an order starts. */
type FromHolding = {
  holding: FolioHolding;
  fundDetails?: FundDetailData;
  goal?: GoalItem | FolioHolding;
  existingFoilo?: boolean;
};

/** A systematic plan, as entered in its form. */
type PlanForm = {
  fromInstrument: FolioHolding;
  amount: string;
  folio: string;
  stpDay: string;
  startDate: string;
  endDate: string;
  transactionCount: string;
  goalProp?: GoalItem | FolioHolding;
};

type UnitsForm = {
  fromInstrument: FolioHolding;
  amount: string;
  unit: string;
  /** 0: an amount, 1: units. */
  activeBtnIndex: 0 | 1;
  isAllUnitsChecked: boolean;
  folio: string;
  goalProp?: GoalItem | FolioHolding;
};

type SchemeChoice = { holding: FolioHolding; onSelect: (scheme: SchemeListItem) => void };

type GoalMapping = {
  holding: FolioHolding;
  selectedGoal: { id: number; name?: string };
  goalItem?: GoalItem;
};

type NomineeFlow = { fdFlow?: boolean; FDJounery?: boolean };

type Rebalancing = { goalItem: GoalItem; sipData?: SystematicDateSummary | null };

type RebalancingPlan = {
  goalItem: GoalItem;
  rebalancing: GoalRebalancingResult;
  investmentType?: InvestmentType;
};

/** A goal that is being planned. */
type PlannedGoal = {
  goal_amount?: number;
  target_months?: number;
  goal_name?: string;
  goal_type?: number;
  goal_cat_id?: number;
  selectedGoal?: InvestmentParams['selectedGoal'];
  subGoal?: InvestmentParams['subGoal'];
  newGoalData?: NewGoal;
};

type RiskProfileChoice = InvestmentParams & {
  riskProfileName?: string;
  isDeepLink?: boolean;
  /** Set when the purchase of a fund waits for this choice. */
  cartType?: string;
  /** Where the customer continues once the choice is saved. By default, they return to where they came from. */
  previousPageRedirect?: { header: 'diy_journey'; screen: 'filter' };
};

/** The screens for opening an account, choosing nominees, and entering OTPs. */
const auth = screens(
  {
    etb_redirection: screen<{
      /** The KYC form has been submitted. */
      isRedirectedFromKYCForm?: boolean;
      /** 1 checks the signature, 2 the KYC. */
      stepperCount?: 1 | 2;
      accountNumber?: string;
      isMultipleAccount?: boolean;
      isUserOnboarded?: boolean;
    }>(),
    ntb_redirection: screen<{ redirectedFrom?: 'mpin' | 'home' }>(),
    ChooseAccount: screen(),
    details_review: screen(),
    /** The parameters only change where Back leads. */
    signUp: screen<{ isCasFlow?: boolean; changePinFlow?: boolean }>(),
    verifyOTP: screen<OtpRequest | TransactionOtpParams>(),
    setPin: screen<{ ntb?: boolean }>(),
    pan: screen<{
      phoneNumber?: string;
      countryCode?: string;
      deviceId?: Id | null;
      isOpenWarningModal?: boolean;
      appUserStatus?: number;
      remarks?: unknown;
      retryDeviceBinding?: boolean;
      message?: string;
      errorCodeFromKERVO?: number;
    }>(),
    nomineeDetails: screen<{
      fdFlow?: boolean;
      /** Receives the chosen nominee, or undefined for none. Returns false if the bank couldn't store the choice. */
      saveNominee?: (nominee?: DepositNominee) => Promise<boolean | undefined>;
      selectedNominee?: DepositNominee;
    }>(),
    cnuNominee: screen<{
      FDJounery?: boolean;
      saveNominee?: (nominee: DepositNominee) => Promise<boolean | undefined>;
      items?: InvestorNominee;
      isEditing?: boolean;
      isSyncedViaBank?: boolean;
      nomineesList?: InvestorNominee[];
    }>(),
    professinalDetails: screen(),
    declaration: screen(),
    SuccessfulScreen: screen(),
    EmailIdAndPan: screen(),
    ChangeMPin: screen(),
    VerifyMpin: screen<{ mpinChangeAuthString: string }>(),
  },
  screen<NomineeFlow>(),
);

/**
 * The map of the app: every route, the screens inside it, and their parameters. A route opens at its first screen.
 * `navigate`, the navigators and `useParams` take their types from here.
 */
export const routeMap = {
  splash: screen(),
  landing: screens({ home: screen(), dashboard: screen(), more: screen() }),
  sip_calendar: screens(
    {
      my_sip_list: screen(),
      sip_details: screen<{ plan: SystematicPlan }>(),
      calendar_filter: screen<{ applied: PlanFilter; onApply: (filter: PlanFilter) => void }>(),
    },
    screen<{ isSTP?: boolean; isSWP?: boolean; isFlowFromStatusScreen?: boolean }>(),
  ),
  model_portfolio: screens({ investment: screen<{ isDeepLink?: boolean }>() }),
  dashboard_pre_login: screens({ dashboard_pre_login: screen(), PreLoginData: screen() }),
  app_journey: screen(),
  auth,
  fd_journey: screens({
    fd_dashboard: screen<{ selectedTab?: number; isDeepLink?: boolean }>(),
    otp: screen(),
    /** `basCode` is missing when the customer returns from choosing a nominee. */
    review_order: screen<{ basCode?: string }>(),
    order_success: screen<{ successMsg: string; type: string }>(),
    select_branch: screen<{
      bankBranch?: BankBranchSelection;
      rmRefCode?: string;
      setBranchDetails?: (branch: BankBranchSelection) => void;
      /** Receives the employee's code, or an empty string when it was removed. */
      onProceedClick?: (code: string) => void;
    }>(),
  }),
  risk_profile: screens({
    select_risk_profile: screen<RiskProfileChoice>(),
    evaluate_risk_profile: screen<RiskProfileChoice>(),
    risk_profile_result: screen<{ riskProfileId: number }>(),
  }),
  dashboard: screens({ dashboard_home: screen(), map_holding_goal: screen<GoalMapping>() }),
  dashboard_goal_mapping: screens({ dashboard_home: screen(), map_holding_goal: screen<GoalMapping>() }),
  cas: screen<{ fromMpin?: boolean; fromSetupMpin?: boolean }>(),
  ntb_account: screen(),
  goal_planning: screens({
    goal_plan: screen<{ isDeepLink?: boolean }>(),
    create_goal: screen<Pick<PlannedGoal, 'selectedGoal' | 'subGoal'> & { isBackPress?: boolean }>(),
    investment: screen<PlannedGoal>(),
    order_successful: screen(),
    review_investment_basket: screen<
      PlannedGoal & {
        risk_profile_id?: number;
        tenure_id?: number;
        goal_data?: NewGoal;
        sip_amount?: number;
        lumpsum_amount?: number;
        fromModel?: boolean;
        new_goal_param?: CreateGoalRequest;
        flowName?: string;
        isKycUpdateSuccess?: boolean;
        basketId?: 1 | 2 | 3;
        addMoreData?: object[];
      }
    >(),
    nestora_created: screen<PlannedGoal>(),
    nestora_benefits: screen(),
  }),
  fund_details: screen<
    InvestmentParams & { instrumentId: number; isDataComingFromNfo?: boolean; isCart?: boolean }
  >(),
  switch_journey: screens({
    stp_switch: screen<FromHolding>(),
    review_switch: screen<UnitsForm & { fromInsDetails?: FundDetailData; toInstrument: SchemeListItem }>(),
    select_scheme_switch: screen<SchemeChoice>(),
    select_goal: screen<FromHolding>(),
  }),
  dashboard_holdings: screens({
    mutual_fund_holdings: screen<{ taxAssetId?: number }>(),
    select_goal: screen(),
  }),
  sell_journey: screens({
    sell: screen<{ productData: FolioHolding; goal?: GoalItem | FolioHolding; holding?: FolioHolding }>(),
    review_sell: screen<UnitsForm & { fromInsDetails: string }>(),
    select_goal: screen<{ holding: FolioHolding; goal?: GoalItem; productData?: FolioHolding }>(),
  }),
  dashboard_goals: screens({ edit_goals: screen<{ item: GoalItem & { icon?: string } }>() }),
  stp_journey: screens({
    stp: screen<FromHolding>(),
    review_stp: screen<
      PlanForm & {
        fromInsDetails?: FundDetailData;
        toInstrument: SchemeListItem;
        isAllUnitsChecked: false;
        frequency: 'Monthly';
      }
    >(),
    select_scheme: screen<SchemeChoice>(),
    select_goal: screen<FromHolding>(),
  }),
  reports: screens({
    report_list: screen(),
    capital_gain_report: screen(),
    transactions_report: screen(),
    mf_central_cg_statment: screen<{ tenureForViewReport?: string }>(),
    mf_central_cg_history: screen(),
  }),
  swp_journey: screens({
    swp: screen<FromHolding>(),
    review_swp: screen<PlanForm>(),
    select_scheme: screen<SchemeChoice>(),
    select_goal: screen<FromHolding>(),
  }),
  diy_journey: screens({
    investment_cart_list: screen<InvestmentParams>(),
    investment: screen<InvestmentParams & { deleteFund?: boolean }>(),
    filter: screen<InvestmentParams>(),
    editPortfolio: screen<
      InvestmentParams & {
        editData: CartItem & { isSelected?: boolean };
        /** Called when an order in the cart has been changed. */
        onEditSelectedInvestment?: (cartItemId: number, totalAmount?: number) => void;
        /**
         * Receives the changed order, which is then not saved in the cart. Without a folio, the order opens a new one.
         */
        handleEdit?: (
          change: { cartItem: NewCartItem & { isSelected?: boolean } },
          basketId?: 1 | 2 | 3,
          folio?: Folio,
        ) => void;
      }
    >(),
    nfo_tabs: screen<InvestmentParams>(),
  }),
  order_history: screen<{
    title?: string;
    orderPending?: boolean;
    isFlowFromStatusScreen?: boolean;
    isSTP?: boolean;
    isSWP?: boolean;
  }>(),
  family_wealth: screens({ family_dashboard: screen() }),
  pin_login: screens({ signup: screen(), enter_pin: screen() }),
  account_postLogin: screens({
    holding_report: screen(),
    manage_notifications: screen(),
    settings: screen(),
    help_and_support: screen(),
    account_details: screen(),
    something_went_wrong: screen(),
    no_internet: screen(),
    no_family: screen(),
    my_sip: screen(),
    deposit: screen(),
    demat: screen(),
    registered_devices: screen(),
    dematAccountDetails: screen<{ dematData?: DematAccount }>(),
    availableInsurancesList: screen(),
  }),
  kyc: screens({
    complete_kyc: screen(),
    date_of_birth: screen(),
    basic_details: screen(),
    more_details: screen(),
    address_details: screen(),
    upload_photo: screen(),
    upload_signature: screen(),
    digilocker: screen(),
    aadhar_esign: screen(),
    photo_documents: screen(),
    sign_documents: screen(),
  }),
  nri_kyc: screens({ address_proof: screen(), upload_documents: screen() }),
  web_view: screen<WebViewRouteParams>(),
  signInMpin: screen(),
  goal_detail: screen<{ item: GoalItem }>(),
  demat: screen(),
  /** The goal is for a holding, or with `params` for a systematic plan. */
  select_goal: screen<{
    holding?: FolioHolding;
    goalItem?: GoalItem;
    params?: { holding: null; goalItem: null; selectedFund: SystematicPlan };
  }>(),
  holding_details: screen<{
    instrumentId: number;
    goalId?: number;
    goalItem?: GoalItem;
    isUntagged?: boolean;
    /** Undefined: holdings of both kinds. */
    isHeldAway?: boolean;
    brokerCodeType?: string;
    isKycUpdateSuccess?: boolean;
  }>(),
  rebalancing_required_details: screen<Rebalancing>(),
  align_your_portfolio: screen<RebalancingPlan>(),
  rebalancing_transactions: screen<RebalancingPlan>(),
  rebalancing_pending: screen<{ goalItem: GoalItem; allowRebalancing?: boolean; processing?: boolean }>(),
  rebalance_additional_investment: screen<Rebalancing>(),
  add_family_member: screen(),
  untagged_journey: screens(
    { untagged_investment: screen<{ goalsListWithUnclassified?: GoalItem[] }>() },
    screen<{ goalsListWithUnclassified?: GoalItem[] }>(),
  ),
  map_holding_goal: screen<GoalMapping>(),
  deposit: screen<{ isFlowFromFDReview?: boolean }>(),
  success_screen: screen<{ verifiedData: DepositLiquidationReview; instrumentName: string }>(),
  review: screen<{ depositDetails: DepositHoldingItem; verifiedData: DepositLiquidationReview }>(),
  tax_saving_deposit: screen(),
  /** The page of any deposit, also of a fixed one. */
  recurring_deposit: screen<{ depositDetails: DepositHoldingItem }>(),
  otp_verification: screen<{ params: OtpVerificationParams }>(),
  purchase_otp: screen(),
  otp_confirmation: screen<{ params: OrderResultParams }>(),
  security_tips: screen<SecurityTipsParams>(),
  sip_amount_add_to_cart: screen<
    InvestmentParams & {
      instrumentId: number;
      selectedItem: FundDetailData | SchemeListItem | FolioHolding;
      /** Where the customer came from. "diy" is the list of funds. */
      cartType: 'diy' | 'fund_analytics' | 'nfo' | 'holding';
      index: number;
      /** Saves a guest's choice, then opens the next screen. */
      preLoginData?: (choice: Pick<AddToCartRequest, 'cartItems'>) => void | Promise<void>;
      /** Opens the next screen, once the fund is in the cart. By default, that is the cart. */
      onAddToCart?: () => void;
    }
  >(),
  my_families: screen(),
  dematAccountDetails: screen<{ dematData: DematAccount }>(),
  pendingDematAccountsList: screen<{ dematAccountList?: DematHolding[] }>(),
  diverudiraz: screen<{ userId?: string; ssoUserProfile?: object }>(),
  transaction_details: screen<{ item?: TransactionRecord }>(),
  chat_search_screen: screen(),
  top_of_mind_pdf_list: screen(),
  pdf_View_screen: screen<{ params?: TopOfMindArticle }>(),
  insurance_details: screen<{ params?: InsuranceDetailsParams }>(),
  insurance_accordion: screen<{ params?: { payload?: InsuranceKnowMore } }>(),
  choose_language: screen<{ nextStepOnContinue?: () => void }>(),
  update_nominee: screen<{
    params: {
      nomineeItems: InvestorNominee[];
      allMFNomineeList: InvestorNominee[];
      isUpdateNomineeWidget?: boolean;
    };
  }>(),
};

declare module '#/core/navigation/routes' {
  interface Register {
    map: typeof routeMap;
  }
}

/** All routes of the root stack. */
export const ROUTE_NAMES = Object.keys(routeMap) as RouteName[];
