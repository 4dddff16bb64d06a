import type { ReactNode } from 'react';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import { importStatement } from '#/features/statementImport/importStatement';
import {
  AppSettingsIcon,
  CasIcon,
  DematNewIcon,
  DepositNewIcon,
  HelpSupportIcon,
  InsuranceIcon,
  InvestmentProfileIcon,
  LanguageIcon,
  MyFamilyIcon,
  NomineeListIcon,
  OrderHistoryIcon,
  RateAppIcon,
  ReportIcon,
  SecurityAndPrivacyOptionIcon,
  ShareIcon,
  SystematicCalendarIcon,
} from '#/icons';
import { shareApp } from './shareApp';

const { cta } = analyticsKeys;

export type MoreSheet = 'logout' | 'language' | 'rating' | 'nominee';

interface Visitor {
  isCustomer: boolean;
  riskProfileName?: string;
  openSheet: (sheet: MoreSheet) => void;
}

/** The action of each row, by its title. */
export const actionsFor = ({ isCustomer, riskProfileName, openSheet }: Visitor) => ({
  'risk_profile.investment_profile': () =>
    pushOnce('risk_profile', { screen: 'select_risk_profile', params: { riskProfileName } }),
  'reports.consolidate_account_statement': importStatement,
  'fd.fd_title': () =>
    isCustomer ? pushOnce('deposit') : pushOnce('account_postLogin', { screen: 'deposit' }),
  'sip_calendar.systematic_calendar': () => pushOnce('sip_calendar'),
  'dashboard_holding.Stocks_and_Bonds': () =>
    isCustomer ? pushOnce('demat') : pushOnce('account_postLogin', { screen: 'demat' }),
  'insurance.insurance': () => pushOnce('account_postLogin', { screen: 'availableInsurancesList' }),

  'reports.order_history': () => pushOnce('order_history'),
  'reports.other_report_title_mf': () => pushOnce('reports'),
  'reports.my_family': () => pushOnce('my_families'),
  'updateNominee.update_nominee': () => openSheet('nominee'),

  'reports.preferred_language': () => openSheet('language'),
  // The row exists, but does nothing yet.
  'reports.app_settings': () => {},
  'reports.security_privacy': () => pushOnce('account_postLogin', { screen: 'settings' }),
  'reports.help_support': () => pushOnce('account_postLogin', { screen: 'help_and_support' }),
  'reports.rate_us': () => openSheet('rating'),
  'reports.share_with_friends': shareApp,
});

export interface MoreMenuItem {
  label: keyof ReturnType<typeof actionsFor>;
  subLabel?: TextKey;
  icon: ReactNode;
  /** The row's name in analytics. */
  linkName: string;
  badge?: number;
  showSeparator?: boolean;
  isNewFeature?: boolean;
  isLanguageCTA?: boolean;
  disabled?: boolean;
}

/** The rows for products and offers. */
export function getListItems(isInsuranceToShow: boolean): MoreMenuItem[] {
  const items: MoreMenuItem[] = [
    {
      label: 'risk_profile.investment_profile',
      icon: <InvestmentProfileIcon />,
      linkName: cta.Investment_Profile,
    },
    {
      label: 'reports.consolidate_account_statement',
      subLabel: 'reports.upload_cas_desc',
      icon: <CasIcon />,
      linkName: cta.Consolidated_Account_Statement,
    },
    {
      label: 'fd.fd_title',
      subLabel: 'common.check_your_current_fd_rd',
      icon: <DepositNewIcon />,
      linkName: cta.Deposits,
    },
    {
      label: 'sip_calendar.systematic_calendar',
      subLabel: 'reports.my_sip_desc',
      icon: <SystematicCalendarIcon />,
      linkName: cta.Systematic_Calendar,
    },
    {
      label: 'dashboard_holding.Stocks_and_Bonds',
      subLabel: 'common.check_your_stocks_and_bonds',
      icon: <DematNewIcon />,
      linkName: cta.Demat,
    },
  ];
  if (isInsuranceToShow) {
    items.push({
      label: 'insurance.insurance',
      subLabel: 'insurance.care_for_loved_ones',
      icon: <InsuranceIcon />,
      linkName: cta.Insurance,
      isNewFeature: true,
      showSeparator: false,
    });
  }
  return items;
}

/** The rows for what the customer already has. */
export function trackingItems(isOnboarded: boolean, families?: number): MoreMenuItem[] {
  const items: MoreMenuItem[] = [
    {
      label: 'reports.order_history',
      subLabel: 'reports.transactions_desc',
      icon: <OrderHistoryIcon />,
      linkName: cta.Order_History,
    },
    {
      label: 'reports.other_report_title_mf',
      subLabel: 'common.mf_capital_gain_loss_and_transaction_report_central',
      icon: <ReportIcon />,
      linkName: cta.Reports,
      isNewFeature: true,
    },
    {
      label: 'reports.my_family',
      subLabel: 'reports.family_tagged_in',
      icon: <MyFamilyIcon />,
      linkName: cta.My_Family,
      badge: families,
      showSeparator: isOnboarded,
    },
  ];
  if (isOnboarded) {
    items.push({
      label: 'updateNominee.update_nominee',
      subLabel: 'updateNominee.sub_title_update_nominee',
      icon: <NomineeListIcon />,
      linkName: cta.NOMINEE_UPDATE,
      showSeparator: false,
    });
  }
  return items;
}

export const settingItems = (): MoreMenuItem[] => [
  {
    label: 'reports.preferred_language',
    icon: <LanguageIcon />,
    linkName: cta.Change_Language,
    isLanguageCTA: true,
  },
  {
    label: 'reports.app_settings',
    icon: <AppSettingsIcon />,
    linkName: cta.Notification_Settings,
    disabled: true,
  },
  {
    label: 'reports.security_privacy',
    icon: <SecurityAndPrivacyOptionIcon />,
    linkName: cta.SecurityAndPrivacy,
  },
  { label: 'reports.help_support', icon: <HelpSupportIcon />, linkName: cta.HelpAndSupport },
  { label: 'reports.rate_us', icon: <RateAppIcon />, linkName: cta.Rate_the_App },
  { label: 'reports.share_with_friends', icon: <ShareIcon />, linkName: cta.Share_with_friends },
];
