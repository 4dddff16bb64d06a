/*
 * Shows the rows for security and privacy, which differ between guests and customers. Each row is
 * a constant with its label, analytics name, icon and action, and a single press handler works for
 * all of them. The biometric row stands apart because it holds a switch instead of opening a page.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { SettingsRow } from '#/components/global/lists/SettingsRow';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { privacy_policy_url, secure_banking_tips_url } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import { useSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { BankingTipsIcon, BiometricIcon, ChangeMPINOptionIcon, PhoneIcon, PrivacyPolicyIcon } from '#/icons';
import { BiometricSwitch } from './BiometricSwitch';

const { pages, channel, cta } = analyticsKeys;

interface SettingsItem {
  label: TextKey;
  /** The row's name in analytics. */
  eventLabel: string;
  icon: ReactNode;
  /**
   * Runs on each press, after the click has been reported.
   */
  open: () => void;
}

const openPage = (uri: string) => pushOnce('web_view', { phoneNumberPrivacyPolicy: true, uri });

/**
 * Sets the flags in the store before navigating, so that they are already there when the new
 * screen first renders.
 */
function changeMpin() {
  useStore.setState({ pinFromSetting: true, forgotMpin: true });
  pushOnce('auth', { screen: 'ChangeMPin' });
}

/**
 * Defined once and used in both lists below, like the banking tips.
 */
const privacyPolicy: SettingsItem = {
  label: 'common.privacy_policy',
  eventLabel: cta.Privacy_Policy,
  icon: <PrivacyPolicyIcon />,
  open: () => openPage(privacy_policy_url),
};

const bankingTips: SettingsItem = {
  label: 'common.secure_banking_tips',
  eventLabel: cta.Secure_Banking_Tips,
  icon: <BankingTipsIcon />,
  open: () => openPage(secure_banking_tips_url),
};

const customerItems: SettingsItem[] = [
  {
    label: 'auth.change_pin',
    eventLabel: cta.Change_MPIN,
    icon: <ChangeMPINOptionIcon />,
    open: changeMpin,
  },
  {
    label: 'common.registered_devices',
    eventLabel: cta.Registered_Devices,
    icon: <PhoneIcon />,
    open: () => pushOnce('account_postLogin', { screen: 'registered_devices' }),
  },
  privacyPolicy,
  bankingTips,
];

/**
 * Guests see the tips first, while customers see the privacy policy first.
 */
const guestItems = [bankingTips, privacyPolicy];

/** The settings for security and privacy, with the bank's tips for safe banking. */
export function Settings() {
  const { t } = useTranslation();
  // Somebody who has left the sign-up for later has no MPIN that could be changed.
  const isCustomer = useSessionState(({ state }) => state !== 'guest');
  const { handleClickEvent } = usePageLoad(pages.Security_And_Privacy, channel.More);

  // Reports the click before opening the page, while this screen is still the current one.
  const press = ({ eventLabel, open }: SettingsItem) => {
    handleClickEvent(eventLabel);
    open();
  };
  // Both lists are module constants, so comparing an item with the last one by identity works: for
  // guests, the privacy policy is the row without a separator. Labels serve as keys and must be
  // unique within a list.
  const items = isCustomer ? customerItems : guestItems;
  return (
    <ScreenFrame header={<PageHeader title={t('reports.security_privacy')} />}>
      {isCustomer && (
        <SettingsRow label="auth.biometric" icon={<BiometricIcon />} badge={<BiometricSwitch />} />
      )}
      {items.map(item => (
        <SettingsRow
          key={item.label}
          label={item.label}
          icon={item.icon}
          showSeparator={item !== items.at(-1)}
          onPress={() => press(item)}
        />
      ))}
    </ScreenFrame>
  );
}
