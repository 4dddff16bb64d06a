import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import FontIcon from '#/components/global/FontIcon';
import { ListRow } from '#/components/global/lists/ListRow';
import { Gate } from '#/components/global/notices/Gate';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { RECOMMENDATIONTYPE } from '#/core/constants';
import { useOnNavigationFocus, useParams } from '#/core/navigation';
import { REINVESTMENT_OPTIONS } from '#/features/fund-details/figures';
import { useFundDetails } from '#/features/fund-details/queries';
import type { FolioHolding } from '#/features/reporting/types';
import { HoldingValues } from './HoldingValues';
import { InstrumentDetailHeader } from './InstrumentDetailHeader';
import { SelectFolioModal } from './SelectFolioModal';
import { TransactionsModal } from './TransactionsModal';
import { useSchemeHolding } from './useSchemeHolding';

const ids = testIds.dashboardFlow.holdingTab;

/** The page of one scheme that the customer holds: all its folios together, or one of them. */
export function HoldingDetails() {
  const { t } = useTranslation();
  const params = useParams<'holding_details'>();
  const { handlePageLoadEvent } = useHandleAdobeEvents(analyticsKeys.pages.Holdings_Scheme_Detail_page);
  useOnNavigationFocus(handlePageLoadEvent);
  const { fund } = useFundDetails(params.instrumentId);
  const { loads, folios, together } = useSchemeHolding(params);
  const [folioId, setFolioId] = useState<number>();
  const [isListingOrders, setIsListingOrders] = useState(false);
  const chosen =
    folios?.length === 1
      ? folios[0]
      : folios?.find(folio => folioId && folio.serviceProviderAccountId === folioId);
  const shown = chosen ?? together;
  return (
    <ScreenFrame
      bar={
        <InstrumentDetailHeader
          isRecommended={shown?.instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value}
          isExternalHolding={shown?.serviceProviderAccountIsHeldAway}
          brokerType={shown?.brokerType}
          instrumentName={shown?.instrumentFullName || shown?.instrumentName}
          badges={[
            fund?.assetName,
            REINVESTMENT_OPTIONS[fund?.mutualFundsReinvestmentFlag ?? ''],
            fund?.instrumentCategoryShortName,
          ]}
          serviceProviderId={shown?.serviceProviderId}
          navBarTestId={ids.dashboard_flow_holding_tab_back_button}
        />
      }
      contentStyle={styles.content}
    >
      <Gate loads={loads} data={folios} empty={<NoDataFound />}>
        {held => (
          <>
            <FolioBar
              folios={held}
              chosen={chosen}
              onChoose={folio => setFolioId(folio?.serviceProviderAccountId)}
            />
            {shown && <HoldingValues holding={shown} />}
            <ListRow
              title={t('dashboard_holding.transactions')}
              onPress={() => setIsListingOrders(true)}
              showSeparator={false}
            />
            <WhenOpened isOpen={isListingOrders}>
              {() => (
                <TransactionsModal
                  isVisible={isListingOrders}
                  onClose={() => setIsListingOrders(false)}
                  instrumentId={params.instrumentId}
                  folioIds={(chosen ? [chosen] : held).map(folio => folio.serviceProviderAccountId)}
                  goalId={params.goalId ?? params.goalItem?.id}
                />
              )}
            </WhenOpened>
          </>
        )}
      </Gate>
    </ScreenFrame>
  );
}

interface FolioBarProps {
  folios: FolioHolding[];
  /** None: all of them. */
  chosen?: FolioHolding;
  onChoose: (folio?: FolioHolding) => void;
}

function FolioBar({ folios, chosen, onChoose }: FolioBarProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(analyticsKeys.pages.Holdings_Scheme_Detail_page);
  const [isChoosing, setIsChoosing] = useState(false);
  const hasChoice = folios.length > 1;
  const open = () => {
    handleClickEvent(analyticsKeys.cta.Folio_selection);
    setIsChoosing(true);
  };
  const apply = (folio?: FolioHolding) => {
    onChoose(folio);
    setIsChoosing(false);
  };
  return (
    <>
      <TouchableOpacity
        accessibilityRole={hasChoice ? 'button' : undefined}
        disabled={!hasChoice}
        onPress={open}
        style={styles.bar}
        {...testID(ids.dashboard_flow_holding_tab_all_folio_select)}
      >
        <Text
          variant="text14SB"
          color="primaryText"
          flexShrink={1}
          {...testID(testIds.sipCalendar.my_sip_list_detail_folio)}
        >
          {`${t('dashboard.folio')}: ${chosen ? (chosen.serviceProviderAccountNumber ?? '') : t('transaction.all')}`}
        </Text>
        {hasChoice && <FontIcon name="angle-right" size={16} color={colors.primaryColor} />}
      </TouchableOpacity>
      <WhenOpened isOpen={isChoosing}>
        {() => (
          <SelectFolioModal
            type="all"
            folios={folios}
            isVisible={isChoosing}
            onClose={() => setIsChoosing(false)}
            onApply={apply}
          />
        )}
      </WhenOpened>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 0, gap: spacing.spacing20 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -spacing.pageSpacing,
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: spacing.spacing16,
    backgroundColor: colors.lightTertiaryPrimary,
  },
});
