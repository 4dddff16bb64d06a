import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { OrderStatus } from '#/bank/cart/types';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import { CrossTickIcon, PartialOrderSuccess, SuccessTickIcon } from '#/icons';
import type { GroupedFund, TransactionGroup } from '../orderApi';
import { fundCount, GroupFunds } from './GroupFunds';

/** Orders that are confirmed together with one code, or have been. */
export type GroupRowData =
  | { funds: GroupedFund[]; status: OrderStatus; group?: undefined }
  | { funds: GroupedFund[]; status?: undefined; group: TransactionGroup };

export const hasContactDetails = ({ mobileNumber, emailId }: TransactionGroup) =>
  Boolean(mobileNumber || emailId);

const OUTCOMES = {
  Success: { text: 'otp_confirmation.order_placed', color: 'greendark', Mark: SuccessTickIcon },
  Failure: {
    text: 'otp_confirmation.unfortunately_your_order_could_not_be_placed',
    color: 'redbg',
    Mark: CrossTickIcon,
  },
  Partial: {
    text: 'otp_confirmation.some_of_your_orders_were_not_executed',
    color: 'disclaimerText',
    Mark: PartialOrderSuccess,
  },
} as const satisfies Record<OrderStatus, { text: TextKey; color: string; Mark: unknown }>;

/** Longer lists open in a sheet. */
const SHOWN = 2;

interface GroupRowProps {
  row: GroupRowData;
  isTagged: boolean;
  /** False while another code is being requested, or while the remaining groups aren't known. */
  canVerify: boolean;
  onVerify: (group: TransactionGroup) => void;
  /** Undefined where the codes already go by e-mail. */
  onEmail?: () => void;
  onMore: () => void;
}

export function GroupRow({ row, isTagged, canVerify, onVerify, onEmail, onMore }: GroupRowProps) {
  const { t } = useTranslation();
  const { funds, group } = row;
  return (
    <Box>
      <Box style={styles.head}>
        <Box flex={1} gap={scale(8)} alignItems="flex-start">
          <Box style={styles.count}>
            <Text variant="text12M" color="primaryText">
              {fundCount(funds)}
            </Text>
          </Box>
          {group ? (
            <>
              <Text variant="text12" color={hasContactDetails(group) ? 'reddishBrown' : 'redbg'}>
                {group.msg}
              </Text>
              {onEmail && (
                <ClickableText variant="text12SB" color="activeTint" onPress={onEmail}>
                  {t('otp_authentication.send_on_email_instead')}
                </ClickableText>
              )}
            </>
          ) : (
            <Outcome status={row.status} />
          )}
        </Box>
        {group ? (
          <Button
            size="medium"
            label={t('common.verify')}
            disabled={!hasContactDetails(group) || !canVerify}
            onPress={() => onVerify(group)}
          />
        ) : (
          <StatusMark status={row.status} />
        )}
      </Box>
      <Box paddingHorizontal="spacing16">
        <GroupFunds funds={funds.slice(0, SHOWN)} isTagged={isTagged} />
        {funds.length > SHOWN && (
          <TouchableOpacity accessibilityRole="link" onPress={onMore} style={styles.more}>
            <FontIcon name="ellipsis-v" type="solid" size={scale(14)} color={colors.activeTint} />
            <Text variant="text14SB" color="activeTint">
              {t('otp_authentication.view_more')}
            </Text>
          </TouchableOpacity>
        )}
      </Box>
    </Box>
  );
}

function StatusMark({ status }: { status: OrderStatus }) {
  const { Mark } = OUTCOMES[status];
  return <Mark width={scale(35)} height={scale(35)} />;
}

function Outcome({ status }: { status: OrderStatus }) {
  const { t } = useTranslation();
  const { text, color } = OUTCOMES[status];
  return (
    <>
      <Text variant="text12SB" color={color}>
        {t(text)}
      </Text>
      <Text variant="text12" color="primaryText">
        {t('otp_authentication.view_details_in')}
        <Text
          variant="text12SB"
          color="activeTint"
          accessibilityRole="link"
          onPress={() => pushOnce('order_history')}
        >
          {t('otp_authentication.order_history')}
        </Text>
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingHorizontal: spacing.spacing16,
    paddingVertical: spacing.spacing12,
    backgroundColor: colors.tagLightYellow,
  },
  count: {
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing4,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.mainBackground,
  },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing8,
    paddingVertical: spacing.spacing12,
    borderTopWidth: 1,
    borderColor: colors.separatorColor,
  },
});
