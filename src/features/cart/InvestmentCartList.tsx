import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { Gate } from '#/components/global/notices/Gate';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { flowGoalPlanning, lumpsum, sip, typeBasket, typeCart } from '#/core/constants';
import type { TextKey } from '#/core/i18n';
import { goBack, navigate, navigateDispatch, useParams } from '#/core/navigation';
import { useStore } from '#/core/store';
import type { InvestmentParams } from '#/features/fund-discovery/types';
import { getEuinValidationDates } from '#/features/referral/euin';
import { ReferredByComponent } from '#/features/referral/ReferredByComponent';
import { useReferral } from '#/features/referral/useReferral';
import { splitCart } from './cartScope';
import { GoalCartHeader } from './GoalCartHeader';
import { isSip } from './items/facts';
import { AddMoreSchemeButton } from './list/AddMoreSchemeButton';
import { CartBadges } from './list/CartBadges';
import { CustomCartList } from './list/CustomCartList';
import { EmptyCart } from './list/EmptyCart';
import { PaymentBlock } from './PaymentBlock';
import { ReviewSheets } from './ReviewSheets';
import type { CartItem } from './types';
import { useCartReview } from './useCartReview';

const { pages, cta } = analyticsKeys;

type TickedItem = CartItem & { isSelected: boolean };

const total = (items: CartItem[]) => items.reduce((sum, { totalAmount = 0 }) => sum + totalAmount, 0);

/** The cart as it is reviewed and ordered. */
export function InvestmentCartList() {
  const { t } = useTranslation();
  const params = useParams<'diy_journey', 'investment_cart_list'>();
  const { flowName, fromModel, newGoalData, selectedGoal, isDeepLink } = params;
  const isGoalPlanning = flowName === flowGoalPlanning;
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(pages.Investment_CART);
  const review = useCartReview(params);
  const { items, path, removal } = review;
  const referral = useReferral();
  const [isReferralSheetOpen, setIsReferralSheetOpen] = useState(false);
  useEffect(handlePageLoadEvent, []);

  const back = () => {
    // The order is out: the result comes to this screen.
    if (!path.isConfirming) leave(params);
  };
  const order = () => {
    handleClickEvent(cta.Place_Order, 'cta');
    review.order(referral.rmReferralCode);
  };
  const addMoreScheme = () => {
    const { setAddMoreScheme, setInvestmentRouteData } = useStore.getState();
    setAddMoreScheme(null);
    setInvestmentRouteData(null);
    const { flowFromAnalytics, flowFromDashboard, flowFromNfo, isSelfJourney, subGoal, preLoginJourney } =
      params;
    const journey = {
      ...{ flowName, fromModel, newGoalData, selectedGoal, subGoal, isSelfJourney, preLoginJourney },
      ...{ flowFromAnalytics, flowFromDashboard, flowFromNfo, isDeepLink },
    };
    navigate('diy_journey', { screen: 'filter', params: { ...journey, addSchemes: true } });
  };
  const edit = (item: CartItem) => {
    handleClickEvent(cta.Edit, 'cta');
    const journey = { flowName, newGoalData, fromModel };
    navigate('diy_journey', {
      screen: 'editPortfolio',
      params: { ...journey, editData: item, goalId: item.goalId ?? review.goalId },
    });
  };
  return (
    <>
      <ScreenFrame
        screenKey={testIds.diyFlow.diy_investment_cart_screen}
        contentStyle={styles.content}
        isBusy={path.isConfirming}
        bar={
          isGoalPlanning ? (
            <GoalCartHeader selectedGoal={selectedGoal} type="investment_cart" onBackPress={back} />
          ) : (
            <PageHeader
              title={t('diy.investment_cart')}
              onBackPress={back}
              navToHome={isDeepLink && !path.isConfirming}
            />
          )
        }
        foot={
          items &&
          items.length > 0 && (
            <PaymentBlock
              type={isGoalPlanning ? typeBasket : typeCart}
              {...review.payment}
              activeTabIndex={params.flowFromNfo ? 1 : 0}
              isBtnDisabledForInvalidRM={referral.isIncomplete}
              onPress={order}
            />
          )
        }
      >
        {path.isBusy ? (
          <PageLoader />
        ) : (
          <Gate loads={review.loads} data={items} empty={<EmptyCart handleAddScheme={addMoreScheme} />}>
            {all => (
              <>
                <ReferredByComponent
                  {...referral.band}
                  topBorder
                  setIfAnyModalIsOpen={setIsReferralSheetOpen}
                  sipDatesArray={getEuinValidationDates(all)}
                />
                <Parts
                  items={all}
                  isLoading={removal.isRemoving}
                  isDiyFlow={!isGoalPlanning && !fromModel}
                  handleChecked={review.tick}
                  handleEdit={edit}
                  deleteFund={removal.remove}
                />
                <Box padding="spacing16">
                  <AddMoreSchemeButton addMoreScheme={addMoreScheme} />
                </Box>
              </>
            )}
          </Gate>
        )}
      </ScreenFrame>
      <ReviewSheets {...review} isScreenAsking={isReferralSheetOpen} />
    </>
  );
}

interface PartsProps {
  items: TickedItem[];
  isLoading: boolean;
  isDiyFlow: boolean;
  handleChecked: (item: CartItem) => void;
  handleEdit: (item: CartItem) => void;
  deleteFund: (item: CartItem) => void;
}

/** SIPs and lump sums, what is bought and what is sold; the customer says which kind comes first. */
function Parts({ items, ...list }: PartsProps) {
  const { t } = useTranslation();
  const { sipsToStart, sipsToStop, lumpsumsToBuy, lumpsumsToSell } = splitCart(items);
  const hasSip = items.some(isSip);
  const [wantsSipsFirst, setWantsSipsFirst] = useState<boolean>();
  const [areSipsOpen, setAreSipsOpen] = useState(true);
  const [areLumpsumsOpen, setAreLumpsumsOpen] = useState(true);
  const sipTotal = total(items.filter(isSip));
  const lumpsumTotal = total(items.filter(item => !isSip(item)));
  const areSipsFirst = wantsSipsFirst ?? hasSip;

  const part = (own: TickedItem[], one: TextKey, several: TextKey) => {
    const isFlowFrom = own.some(isSip) ? sip : lumpsum;
    return (
      <CustomCartList
        key={one}
        {...list}
        list={own}
        header={`${own.length} ${t(own.length > 1 ? several : one)}`}
        isFlowFrom={isFlowFrom}
        amount={isFlowFrom === sip ? sipTotal : lumpsumTotal}
        showDetails={isFlowFrom === sip ? areSipsOpen : areLumpsumsOpen}
        handleShowDetails={isFlowFrom === sip ? setAreSipsOpen : setAreLumpsumsOpen}
      />
    );
  };
  const sips = [
    part(sipsToStart, 'diy.sip_to_start', 'diy.sips_to_start'),
    part(sipsToStop, 'diy.sip_to_stop', 'diy.sips_to_stop'),
  ];
  const lumpsums = [
    part(lumpsumsToBuy, 'diy.lumpsum_to_buy', 'diy.lumpsums_to_buy'),
    part(lumpsumsToSell, 'diy.lumpsum_to_sell', 'diy.lumpsums_to_sell'),
  ];
  return (
    <>
      <Box padding="spacing16">
        <CartBadges
          sipCount={sipsToStart.length}
          lumpsumCount={lumpsumsToBuy.length}
          sipTotal={sipTotal}
          lumpsumTotal={lumpsumTotal}
          isSipBadgeActive={areSipsFirst}
          handleSelectBadge={setWantsSipsFirst}
        />
      </Box>
      {areSipsFirst ? [...sips, ...lumpsums] : [...lumpsums, ...sips]}
    </>
  );
}

function leave(params: InvestmentParams) {
  const { preLoginJourney, flowFromNfo, flowFromDashboard } = params;
  if (preLoginJourney && !flowFromNfo) {
    return navigateDispatch('landing', useStore.getState().marketValue ? 'dashboard' : 'home');
  }
  if (flowFromDashboard || (flowFromNfo && !preLoginJourney)) return goBack();
  navigate('diy_journey', { screen: flowFromNfo ? 'nfo_tabs' : 'filter', params });
}

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingHorizontal: 0, paddingBottom: spacing.spacing20 },
});
