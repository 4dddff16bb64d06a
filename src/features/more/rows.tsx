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

export interface MoreMenuItem {
  label: TextKey;
  subLabel?: TextKey;
  icon: ReactNode;
  /** The row's name in analytics. */
  linkName: string;
  open: (visitor: Visitor) => void;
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
      open: ({ riskProfileName }) =>
        pushOnce('risk_profile', { screen: 'select_risk_profile', params: { riskProfileName } }),
    },
    {
      label: 'reports.consolidate_account_statement',
      subLabel: 'reports.upload_cas_desc',
      icon: <CasIcon />,
      linkName: cta.Consolidated_Account_Statement,
      open: importStatement,
    },
    {
      label: 'fd.fd_title',
      subLabel: 'common.check_your_current_fd_rd',
      icon: <DepositNewIcon />,
      linkName: cta.Deposits,
      open: ({ isCustomer }) =>
        isCustomer ? pushOnce('deposit') : pushOnce('account_postLogin', { screen: 'deposit' }),
    },
    {
      label: 'sip_calendar.systematic_calendar',
      subLabel: 'reports.my_sip_desc',
      icon: <SystematicCalendarIcon />,
      linkName: cta.Systematic_Calendar,
      open: () => pushOnce('sip_calendar'),
    },
    {
      label: 'dashboard_holding.Stocks_and_Bonds',
      subLabel: 'common.check_your_stocks_and_bonds',
      icon: <DematNewIcon />,
      linkName: cta.Demat,
      open: ({ isCustomer }) =>
        isCustomer ? pushOnce('demat') : pushOnce('account_postLogin', { screen: 'demat' }),
    },
  ];
  if (isInsuranceToShow) {
    items.push({
      label: 'insurance.insurance',
      subLabel: 'insurance.care_for_loved_ones',
      icon: <InsuranceIcon />,
      linkName: cta.Insurance,
      open: () => pushOnce('account_postLogin', { screen: 'availableInsurancesList' }),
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
      open: () => pushOnce('order_history'),
    },
    {
      label: 'reports.other_report_title_mf',
      subLabel: 'common.mf_capital_gain_loss_and_transaction_report_central',
      icon: <ReportIcon />,
      linkName: cta.Reports,
      open: () => pushOnce('reports'),
      isNewFeature: true,
    },
    {
      label: 'reports.my_family',
      subLabel: 'reports.family_tagged_in',
      icon: <MyFamilyIcon />,
      linkName: cta.My_Family,
      open: () => pushOnce('my_families'),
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
      open: ({ openSheet }) => openSheet('nominee'),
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
    open: ({ openSheet }) => openSheet('language'),
    isLanguageCTA: true,
  },
  {
    label: 'reports.app_settings',
    icon: <AppSettingsIcon />,
    linkName: cta.Notification_Settings,
    // The row exists, but does nothing yet.
    open: () => {},
    disabled: true,
  },
  {
    label: 'reports.security_privacy',
    icon: <SecurityAndPrivacyOptionIcon />,
    linkName: cta.SecurityAndPrivacy,
    open: () => pushOnce('account_postLogin', { screen: 'settings' }),
  },
  {
    label: 'reports.help_support',
    icon: <HelpSupportIcon />,
    linkName: cta.HelpAndSupport,
    open: () => pushOnce('account_postLogin', { screen: 'help_and_support' }),
  },
  {
    label: 'reports.rate_us',
    icon: <RateAppIcon />,
    linkName: cta.Rate_the_App,
    open: ({ openSheet }) => openSheet('rating'),
  },
  {
    label: 'reports.share_with_friends',
    icon: <ShareIcon />,
    linkName: cta.Share_with_friends,
    open: shareApp,
  },
];
