import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { CartItem } from '#/bank/cart/types';
import { getBasketTransactionCount, getInstalmentCount } from '#/bank/plans/planDates';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER, RECOMMENDATIONTYPE } from '#/core/constants';
import { SVGIcon } from '#/icons';
import { FirstDebitLine } from '../items/FirstDebitLine';
import { OrderRefused } from '../items/notices';
import { amountOf, folioTextOf, fundNameOf, isSip, useMovedSip } from '../items/reviewedItem';
import { SipDay } from '../items/SipDay';
import { SipUpdatedBadge } from '../SipUpdatedBadge';
import { useCardIds } from './listIds';

export interface CollapsibleCartItemProps {
  item: CartItem & { isSelected?: boolean };
  index: number;
  handleChecked: (item: CartItem) => void;
  handleEdit: (item: CartItem) => void;
  deleteFund: (item: CartItem) => void;
  /** The cart belongs to no goal and no model portfolio. */
  isDiyFlow: boolean;
}

/** An order in the cart. */
export const CollapsibleCartItem = memo(function CollapsibleCartItem({
  item,
  index,
  handleChecked,
  handleEdit,
  deleteFund,
  isDiyFlow,
}: CollapsibleCartItemProps) {
  const { t } = useTranslation();
  const isMoved = Boolean(useMovedSip(item));
  const { instrument, transactionCount = 0, startDateForSip, endDateForSip, frequencyDay } = item;
  const isRecommended =
    instrument?.isRecommended && instrument.recommendationType === RECOMMENDATIONTYPE.buy.value;
  const ids = useCardIds(index);
  const name = fundNameOf(item);
  const amount = amountOf(item, t);
  const instalments = () => {
    if (isDiyFlow) return getInstalmentCount({ transactionCount, listItem: item }, t);
    return transactionCount || getBasketTransactionCount(endDateForSip, startDateForSip, true);
  };
  return (
    <Box style={styles.card} {...testID(isSip(item) ? undefined : ids.lumpsumCard)}>
      {(isRecommended || isMoved) && (
        <Box flexDirection="row" gap={scale(8)} marginTop="negativeSpacing16">
          {isRecommended && <RecommendedBadge variant="noneBottomBadge" />}
          {isMoved && <SipUpdatedBadge />}
        </Box>
      )}
      <Box flexDirection="row" alignItems="flex-start" gap={scale(12)}>
        <CheckBoxField
          accessibilityLabel={name}
          checked={item.isSelected}
          onChecked={() => handleChecked(item)}
          checkStyle={styles.check}
          {...testID(ids.checkbox)}
        />
        <Box flex={1}>
          <Text variant="text14SB" color="primaryText" {...testID(ids.title)}>
            {name}
          </Text>
          <Text variant="text12" color="greyText" {...testID(ids.folio)}>
            {folioTextOf(item, t)}
          </Text>
        </Box>
        <SVGIcon xml={instrument?.serviceProviderId} width={scale(40)} height={scale(40)} />
      </Box>
      <Box style={styles.rule} />
      <Box flexDirection="row" justifyContent="space-between" gap={scale(12)}>
        <LabelValue
          label={amount.label}
          value={amount.value ?? HYPHEN_PLACEHOLDER}
          labelTestId={ids.amountLabel}
          valueTestId={ids.amount}
        />
        {isSip(item) && (
          <>
            <LabelValue
              label={t('common.sip_date')}
              value={<SipDay day={frequencyDay} testIdKey={ids.date} />}
              labelTestId={ids.dateLabel}
            />
            <LabelValue
              label={t('diy.instalments')}
              value={String(instalments() || HYPHEN_PLACEHOLDER)}
              isLast
              labelTestId={ids.instalmentsLabel}
              valueTestId={ids.instalments}
            />
          </>
        )}
      </Box>
      {isSip(item) && <FirstDebitLine day={frequencyDay} startDateForSip={startDateForSip} />}
      {item.validationMessage && <OrderRefused message={item.validationMessage} />}
      <Box style={styles.rule} />
      <Box flexDirection="row" justifyContent="space-between" alignItems="center">
        <Box {...testID(ids.edit)}>
          <ClickableText
            variant="text14SB"
            color="primaryColor"
            onPress={() => handleEdit(item)}
            testIdkey={ids.editText}
          >
            {t('diy.edit_details')}
          </ClickableText>
        </Box>
        <FontIcon
          name="trash-alt"
          type="light"
          size={scale(16)}
          color={colors.primaryColor}
          onPress={() => deleteFund(item)}
          accessibilityLabel={`${t('common.delete')} ${name}`}
          testIdKey={ids.delete}
        />
      </Box>
    </Box>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing12,
    padding: spacing.spacing16,
    borderBottomWidth: spacing.spacing12,
    borderColor: colors.balanceBlueBox,
  },
  check: { marginTop: spacing.spacing2 },
  rule: { height: 1, backgroundColor: colors.separatorColor },
});
