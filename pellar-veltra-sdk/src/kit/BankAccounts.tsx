/*
 * Shows a bank's accounts in a card that starts out shortened and opens when the bank is selected.
 * Selection belongs to the parent: presses go out through the callbacks and come back as a changed
 * `bank`. The card itself remembers just whether a fully linked bank has been expanded. Until the
 * bank is selected, a press on an account selects the bank instead of the account.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useControlSize, useSdkTheme } from '#/components/packages/theme';
import { formatMaskedAccNo } from '../accounts/accounts';
import type { AggregatorAccount, DiscoveredBank } from '../accounts/types';
import { toPascalCase } from '../settings/wording';
import { useTranslations } from '../state/SdkContext';
import { BankLogo } from './BankLogo';
import { CheckBox } from './CheckBox';
import { RadioButton } from './RadioButton';
import { Separator } from './Separator';

/** How many accounts of a bank show while it isn't selected. */
const COLLAPSED_COUNT = 3;
/**
 * Longer names are cut here and get three dots: 20 characters stay whole, while 21 become 20 plus
 * the dots. The radio button's label keeps the full name.
 */
const MAX_NAME_LENGTH = 20;

interface BankAccountsProps {
  bank: DiscoveredBank;
  onPress?: (bank: DiscoveredBank) => void;
  accountOnPress?: (fipId: string, accRefNumber: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The card of a bank that has found accounts. The customer selects a bank first, then its accounts. */
export function BankAccounts({ bank, onPress, accountOnPress, style }: BankAccountsProps) {
  const { fipId, fipName, entityLogoUri, accounts, selected = false, allLinked = false } = bank;
  const translate = useTranslations();
  const { theme, scale } = useSdkTheme();
  const { PRIMARY, NEUTRAL, SHADES } = theme.colors;
  /** Only for a bank that has been added: selecting it would undo the selection at another bank. */
  const [isExpanded, setIsExpanded] = useState(false);
  // Two ways to open: the parent selects the bank, or the customer expands one that is fully
  // linked. The second lasts until the card unmounts, as nothing here sets it back.
  const isOpen = selected || isExpanded;
  // With five accounts, a closed card shows three rows and a text that counts the other two. With
  // exactly three there is nothing to hide, so the text is left out.
  const isCollapsed = !isOpen && accounts.length > COLLAPSED_COUNT;
  // A bank that is already selected isn't reported again, so pressing the card or its radio button
  // can't deselect it.
  const choose = () => {
    if (!selected) onPress?.(bank);
  };
  // The first press on a row of an unselected bank goes to `choose`. Account presses are reported
  // once `selected` has come back from the parent, together with the bank's `fipId`.
  const pressAccount = ({ accRefNumber }: AggregatorAccount) =>
    selected ? accountOnPress?.(fipId, accRefNumber) : choose();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={allLinked}
      onPress={choose}
      style={[
        {
          borderRadius: scale(12),
          borderWidth: scale(1),
          borderColor: NEUTRAL[300],
          backgroundColor: selected || allLinked ? PRIMARY[50] : SHADES.DEFAULT,
        },
        style,
      ]}
    >
      <Box flexDirection="row" alignItems="center" gap={12} padding={12}>
        <BankLogo uri={entityLogoUri} />
        <Box flex={1}>
          <Text font="semibold" size="medium">
            {fipName.length > MAX_NAME_LENGTH ? `${fipName.slice(0, MAX_NAME_LENGTH)}...` : fipName}
          </Text>
        </Box>
        {!allLinked && <RadioButton active={selected} onPress={choose} accessibilityLabel={fipName} />}
      </Box>
      <Separator />
      {(isCollapsed ? accounts.slice(0, COLLAPSED_COUNT) : accounts).map(account => (
        <AccountRow
          key={account.accRefNumber}
          account={account}
          isOpen={isOpen}
          onPress={allLinked ? undefined : () => pressAccount(account)}
        />
      ))}
      {isCollapsed && (
        <Text
          accessibilityRole="button"
          font="medium"
          color="PRIMARY.500"
          align="center"
          onPress={() => (allLinked ? setIsExpanded(true) : onPress?.(bank))}
          style={{ paddingVertical: scale(12) }}
        >
          {translate('moreAccounts', { noOfAccounts: accounts.length - COLLAPSED_COUNT })}
        </Text>
      )}
    </Pressable>
  );
}

interface AccountRowProps {
  account: AggregatorAccount;
  /** Whether its bank is selected. */
  isOpen: boolean;
  /**
   * Left out for a fully linked bank, which disables the row.
   */
  onPress?: () => void;
}

/**
 * Row and checkbox share one handler, and the checkbox, labelled with the masked number, is what
 * screen readers reach. An approved account shows a text in its place. `isOpen` is also true for a
 * fully linked bank that has been expanded, so its rows can show that text without the bank being
 * selected.
 */
function AccountRow({ account, isOpen, onPress }: AccountRowProps) {
  const { FIType, maskedAccNumber, selected = false, approved = false } = account;
  const translate = useTranslations();
  const { scale } = useSdkTheme();
  const minHeight = useControlSize(44);
  const number = formatMaskedAccNo(maskedAccNumber);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={!onPress}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        minHeight,
        paddingHorizontal: scale(12),
      }}
    >
      <Text size="xsmall" color="NEUTRAL.500" style={{ minWidth: scale(90) }}>
        {`${toPascalCase(FIType)} ${translate('ac')} `}
      </Text>
      <Box flex={1}>
        <Text size="xsmall">{number}</Text>
      </Box>
      {isOpen && !approved && <CheckBox checked={selected} onPress={onPress} accessibilityLabel={number} />}
      {isOpen && approved && (
        <Text font="medium" size="xsmall" color="NEUTRAL.500">
          {translate('linked')}
        </Text>
      )}
    </Pressable>
  );
}
