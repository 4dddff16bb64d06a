import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { SchemeListItem } from '#/bank/funds/fundRecord';
import { saveFund } from '#/bank/guest/guestRecord';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { dateFormats, HYPHEN_PLACEHOLDER, RECOMMENDATIONTYPE } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { type TextKey, useTranslateIfKey } from '#/core/i18n/i18n';
import { navigate, pushOnce } from '#/core/navigation/navigation';
import { SVGIcon } from '#/icons';
import { Tag } from '../Tag';

const ids = testIds.diyFlow;
const { pages, channel, cta, actions } = analyticsKeys;

const REINVESTMENT_LABELS: Record<string, TextKey> = {
  Z: 'common.growth',
  Y: 'common.reinvestment',
  N: 'common.payout',
};

interface NfoCardProps {
  offer: SchemeListItem;
  index: number;
  /** The offer hasn't started yet. */
  isUpcoming: boolean;
}

/** A new fund with the dates of its offer. A tap opens its details. */
export function NfoCard({ offer, index, isUpcoming }: NfoCardProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Scheme_Listing, channel.NFO);
  const { instrumentId, instrumentName = '', serviceProviderId } = offer;
  const dateOf = (date?: string) =>
    (date && formatDateWithCustomFormat(date, dateFormats.DDMMMYYYY_SPACE)) || HYPHEN_PLACEHOLDER;

  const open = () => {
    handleClickEvent(instrumentName, actions.HyperLink, { index });
    pushOnce('fund_details', { instrumentId, isDataComingFromNfo: true });
  };
  return (
    <Box style={styles.card} {...testID(`${ids.diy_nfo_list}${index}`)}>
      {offer.instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value && (
        <RecommendedBadge testKey={`${ids.diy_mutual_fund_card_recommended}${index}`} />
      )}
      <Box flexDirection="row" alignItems="center" gap={12}>
        <TouchableOpacity accessibilityRole="button" onPress={open} style={styles.title}>
          <SVGIcon xml={serviceProviderId} width={scale(40)} height={scale(40)} />
          <Box flex={1} gap={8}>
            <Text
              variant="text14SB"
              color="primaryColor"
              {...testID(`${ids.diy_nfo_list_item_name}${index}`)}
            >
              {offer.instrumentFullName || instrumentName}
            </Text>
            <Tags offer={offer} />
          </Box>
        </TouchableOpacity>
        <Button
          type={isUpcoming ? 'primary' : 'outlined'}
          size="small"
          label={t('common.buy')}
          disabled={isUpcoming}
          onPress={() => {
            handleClickEvent(cta.Buy_Now);
            buy(offer);
          }}
        />
      </Box>
      <Box flexDirection="row" justifyContent="space-between">
        <LabelValue
          label={t('diy.lunch_date')}
          value={dateOf(offer.mutualFundsIssueOpenDate)}
          valueTestId={`${ids.diy_nfo_list_item_open_date}${index}`}
        />
        <LabelValue
          isLast
          label={t('diy.closing_date')}
          value={dateOf(offer.mutualFundsIssueCloseDate)}
          valueTestId={`${ids.diy_nfo_list_item_close_date}${index}`}
        />
      </Box>
    </Box>
  );
}

function Tags({ offer }: Pick<NfoCardProps, 'offer'>) {
  const translateIfKey = useTranslateIfKey();
  const { assetName, mutualFundsReinvestmentFlag = '', instrumentCategoryShortName } = offer;
  if (!assetName) return null;
  const labels = [assetName, REINVESTMENT_LABELS[mutualFundsReinvestmentFlag], instrumentCategoryShortName];
  return (
    <Box flexDirection="row" flexWrap="wrap" gap={8}>
      {labels.map(label => label && <Tag key={label} label={translateIfKey(label)} />)}
    </Box>
  );
}

/** Opens the purchase of a new fund. Customers then continue to the cart, guests to the sign-up. */
const buy = (offer: SchemeListItem) =>
  pushOnce('sip_amount_add_to_cart', {
    instrumentId: offer.instrumentId,
    selectedItem: offer,
    index: 1,
    cartType: 'nfo',
    flowFromNfo: true,
    preLoginData: choice => saveFund({ ...choice, flowFromNfo: true }),
    onAddToCart: () =>
      navigate('diy_journey', { screen: 'investment_cart_list', params: { flowFromNfo: true } }),
  });

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing16,
    paddingHorizontal: spacing.pageSpacing,
    borderColor: colors.separatorColor,
    borderTopWidth: spacing.spacing8,
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing12 },
});
