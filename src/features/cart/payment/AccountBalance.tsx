import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Spinner } from '#/components/global/notices/Spinner';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { customCurrencyFormatter } from '#/core/money/money';

interface BalanceStripProps {
  /** Undefined while it is loading. */
  balance?: number;
  isShort: boolean;
}

/** The account's balance, and whether it is enough. */
export function BalanceStrip({ balance, isShort }: BalanceStripProps) {
  const { t } = useTranslation();
  return (
    <Box
      alignItems="center"
      padding="spacing8"
      borderRadius="radius8"
      backgroundColor={isShort ? 'errorBackground' : 'balanceBlueBox'}
    >
      {balance === undefined ? (
        <Spinner />
      ) : (
        <Text
          variant="text12M"
          color={isShort ? 'error' : 'primaryText'}
          textAlign="center"
          {...testID(testIds.diyFlow.diy_investment_cart_available_balance)}
        >
          {t(isShort ? 'common.insufficient_bal' : 'common.avl_bal')} {customCurrencyFormatter(balance)}
        </Text>
      )}
    </Box>
  );
}

interface BalanceUnknownProps {
  /** The reason, in the bank's words. */
  reason?: string;
  /** Undefined if a retry is of no use. */
  onTryAgain?: () => void;
}

/** Says that the balance couldn't be loaded. */
export function BalanceUnknown({ reason, onTryAgain }: BalanceUnknownProps) {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={scale(12)}
      padding="spacing12"
      borderRadius="radius8"
      backgroundColor="errorBackground"
    >
      <FontIcon name="circle-exclamation" type="solid" size={scale(20)} color={colors.error} />
      <Box flex={1} alignItems="flex-start" gap={scale(4)}>
        <Text variant="text12" color="primaryText">
          {reason ||
            t(
              onTryAgain
                ? 'common.unable_to_retrive_bank_balance'
                : 'common.we_unable_to_fetch_at_the_moment',
            )}
        </Text>
        {onTryAgain && (
          <ClickableText variant="text12SB" color="primaryColor" onPress={onTryAgain}>
            {t('account_postlogin.try_again')}
          </ClickableText>
        )}
      </Box>
    </Box>
  );
}
