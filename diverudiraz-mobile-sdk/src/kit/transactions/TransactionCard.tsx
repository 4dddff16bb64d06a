/*
 * Draws one transaction in two rows: the account with its logo and the amount above, the
 * description with time and category below. Sign and colour of the amount are left to Amount,
 * which takes a missing one as 0.
 */
import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { Image } from '#/platform/Image';
import { formatTransactionTime, type Time } from '../../format/dates';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Amount } from '../text/Amount';
import { Label } from '../text/Label';

interface TransactionCardProps {
  /** The URL of the bank's logo. */
  icon?: string;
  accountNumber?: string;
  /**
   * Without it the time is left out. The check goes through Boolean because a bare 0 would be
   * rendered outside a Text, which React Native rejects.
   */
  timestamp?: Time;
  /** In the bank's own words. */
  description?: string;
  category?: string;
  /** Negative for money that went out. */
  amount?: number;
  /**
   * Also the prefix of the description's id, which ends in the description itself.
   */
  testID?: string;
}

/** A transaction on a bank account. */
export function TransactionCard({
  icon,
  accountNumber = '',
  timestamp,
  description = '',
  category,
  amount,
  testID = TestID.transactionCard,
}: TransactionCardProps) {
  // Follows the formatted time directly, with no space added here.
  const { hr } = useTranslations();
  return (
    <Box paddingHorizontal={16} paddingVertical={8} gap={4} {...getTestIdProps(testID)}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap={10}>
        <Box flexDirection="row" alignItems="center" flexShrink={1} gap={10}>
          {icon && <Image source={{ uri: icon }} style={styles.logo} testID={TestID.image} />}
          <Box flexShrink={1}>
            <Text font="semibold" {...getTestIdProps(`maskedAccountNumber_${accountNumber}`)}>
              {accountNumber}
            </Text>
          </Box>
        </Box>
        <Amount value={amount} style={styles.amount} />
      </Box>
      <Box flexDirection="row" alignItems="flex-end" gap={8} paddingLeft={26}>
        <Box flex={1}>
          <Text
            size="xsmall"
            color="NEUTRAL.500"
            numberOfLines={2}
            {...getTestIdProps(`${testID}_${description}`)}
          >
            {description}
          </Text>
        </Box>
        <Box alignItems="flex-end">
          {Boolean(timestamp) && <Text size="xsmall">{`${formatTransactionTime(timestamp)}${hr}`}</Text>}
          {category && <Label text={category} />}
        </Box>
      </Box>
    </Box>
  );
}

/**
 * The logo's width of 16 and the gap of 10 beside it add up to 26, the left padding of the second
 * row. That lines the description up with the account number when there is a logo, so these
 * numbers have to change together.
 */
const styles = StyleSheet.create({
  logo: { width: 16, height: 16 },
  // Stays on the right even if it wraps below the account.
  amount: { marginLeft: 'auto' },
});
