/*
 * Shows one account as a row: logo, bank name, account number and, if there is a status, a
 * coloured line with an icon. The status text is also the key by which icon and colour are looked
 * up, so the wording shown and the styling depend on the same string.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import type { IconName } from '../icons/icons';
import { getTestIdProps, TestID } from '../settings/testIds';
import { BankLogo } from './BankLogo';
import { renderIcon } from './renderIcon';
import { Separator } from './Separator';

/**
 * `as const` keeps the icon's name a literal type, which the table below needs to match it against
 * `IconName`.
 */
const SUCCESS = { icon: 'AccSuccess', color: 'SUCCESS.500' } as const;
const PENDING = { icon: 'AccPending', color: 'WARNING.500' } as const;
const FAILURE = { icon: 'AccFailure', color: 'DESTRUCTIVE.500' } as const;

/**
 * Keys are compared exactly, case included. `READY` looks like `SUCCESS`, while a text without an
 * entry, such as `success`, takes the failure style.
 */
const STATUS_STYLES: Record<string, { icon: IconName; color: 'SUCCESS.500' | 'WARNING.500' }> = {
  SUCCESS,
  READY: SUCCESS,
  PENDING,
  'FETCHING...': PENDING,
};

interface BankAccountProps {
  logoUri?: string;
  bankName?: string;
  /** Shown as it is. */
  accountNumber?: string;
  status?: string;
  renderSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Prefix for the ids of the name, number and status, joined without a separator. Rows that share
   * the default share those ids too.
   */
  testId?: string;
}

/** An account with its bank, and the outcome of its consent. */
export const BankAccount = ({
  logoUri,
  bankName = '',
  accountNumber = '',
  status,
  renderSeparator = false,
  style,
  testId = TestID.account,
}: BankAccountProps) => (
  <>
    <Box
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={12}
      paddingHorizontal={16}
      backgroundColor="SHADES.DEFAULT"
      style={style}
      {...getTestIdProps(testId)}
    >
      <BankLogo uri={logoUri} />
      <Box flex={1}>
        <Text font="semibold" {...getTestIdProps(`${testId}${TestID.title}`)}>
          {bankName}
        </Text>
        <Text size="xsmall" color="NEUTRAL.500" {...getTestIdProps(`${testId}${TestID.description}`)}>
          {accountNumber}
        </Text>
        {status !== undefined && <Status status={status} testId={`${testId}${TestID.status}`} />}
      </Box>
    </Box>
    {renderSeparator && <Separator />}
  </>
);

/**
 * Rendered for any status but `undefined`; an empty string therefore still brings up the failure
 * icon, with no text beside it.
 */
function Status({ status, testId }: { status: string; testId: string }) {
  const { scale } = useSdkTheme();
  const { icon, color } = STATUS_STYLES[status] ?? FAILURE;
  return (
    <Box flexDirection="row" alignItems="center" gap={6}>
      {renderIcon(true, icon, { width: scale(11), height: scale(11) })}
      <Text size="xsmall" color={color} {...getTestIdProps(testId)}>
        {status}
      </Text>
    </Box>
  );
}
