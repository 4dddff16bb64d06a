import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useOrderState } from '#/bank/cart/orderPage';
import type { CartItem } from '#/bank/cart/types';
import { useFetchBankBalance } from '#/bank/portfolio/queries';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { TabPages } from '#/components/global/bars/TabPages';
import { TabViewBar } from '#/components/global/bars/TabViewBar';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { AdvisoryModal } from '#/components/global/sheets/AdvisoryModal';
import { SavingsAccountRedirect } from '#/components/global/sheets/SavingsAccountRedirect';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { flowGoalPlanning, modelPortfolio, typeBasket } from '#/core/constants';
import { useAsyncDialog } from '#/core/hooks/useAsyncDialog';
import { goHome, navigate, pushOnce, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { useAccountId } from '#/core/user/account';
import { BasketInReviewContext } from '#/features/cart/BasketInReviewContext';
import { PaymentBlock } from '#/features/cart/PaymentBlock';
import { ReviewSheets } from '#/features/cart/ReviewSheets';
import { getEuinValidationDates } from '#/features/referral/euin';
import { ReferredByComponent } from '#/features/referral/ReferredByComponent';
import { useReferral } from '#/features/referral/useReferral';
import { AssetAllocationIcon } from '#/icons';
import { AssetAllocationModal } from './AssetAllocationModal';
import { type BasketNumber, editedLine } from './basketBuilder';
import { linesOf } from './baskets';
import { ReviewTabBasket } from './ReviewTabBasket';
import { useBasketOrder } from './useBasketOrder';
import { useBaskets } from './useBaskets';

const TABS = [
  { basket: 1, title: 'common.basket_one' },
  { basket: 2, title: 'common.basket_two' },
  { basket: 3, title: 'common.basket_three' },
] as const;

/** Three proposed baskets of schemes, of which the customer orders one. Until then they exist only on this screen. */
export function ReviewInvestmentBasket() {
  const { goal_data, risk_profile_id, tenure_id, sip_amount, lumpsum_amount } = useParams<
    'goal_planning',
    'review_investment_basket'
  >();
  // The key resets the state for another plan, even if the proposal is the same.
  return <Review key={`${[goal_data?.id, risk_profile_id, tenure_id, sip_amount, lumpsum_amount]}`} />;
}

function Review() {
  const { t } = useTranslation();
  const review = useBaskets();
  const { params, fromModel, proposal, queries, baskets, change, isOrdered, isReady } = review;
  const { orderFlow, order, isBusy, blockedReason, clearBlockedReason } = useBasketOrder(review);
  const { handleClickEvent } = useHandleAdobeEvents(analyticsKeys.pages.Review_Investment_Details);
  const balance = useFetchBankBalance(useAccountId());
  const referral = useReferral();
  const removal = useAsyncDialog<CartItem, boolean>();
  const [areTermsAccepted, setAreTermsAccepted] = useOrderState(false);
  const [isAllocationShown, setIsAllocationShown] = useState(false);
  const active = linesOf(baskets, baskets.active);
  const goal = params.goal_data;

  const back = () => {
    // The order has been sent, and its result is about to open here.
    if (orderFlow.isConfirming) return;
    // Otherwise the plan would be made again, including what has just been ordered.
    if (isOrdered) return goHome();
    if (fromModel) return navigate('model_portfolio');
    if (!params.selectedGoal) return goHome();
    const { goal_amount, target_months, goal_name, goal_type, goal_cat_id, selectedGoal, subGoal } = params;
    const plan = { goal_amount, target_months, goal_name, goal_type, goal_cat_id, selectedGoal, subGoal };
    navigate('goal_planning', { screen: 'investment', params: { ...plan, newGoalData: goal } });
  };

  const edit = (id: number) => {
    const line = active.find(one => one.id === id);
    if (!line) return;
    useStore.getState().setEditDoneBtnPressed(false);
    pushOnce('diy_journey', {
      screen: 'editPortfolio',
      params: {
        editData: line,
        flowName: flowGoalPlanning,
        fromModel,
        newGoalData: goal,
        goalId: line.goalId ?? goal?.id,
        basketId: baskets.active,
        handleEdit: ({ cartItem }, _, folio) => {
          const { globalOptionData } = useStore.getState();
          change({ type: 'edited', line: editedLine(line, cartItem, folio, globalOptionData) });
        },
      },
    });
  };

  const remove = async (item: CartItem) => {
    if (!(await removal.ask(item))) return;
    const { addDateAndId, setAddDateAndId } = useStore.getState();
    setAddDateAndId(addDateAndId.filter(({ instrumentId }) => instrumentId !== item.instrumentId));
    change({ type: 'deleted', id: item.id });
  };

  const addMoreScheme = () => {
    const journey = {
      basketId: baskets.active,
      flowName: fromModel ? modelPortfolio : flowGoalPlanning,
    };
    useStore.setState({
      investmentRouteData: { ...params, ...journey },
      // Lets the list of funds know what is already in the baskets.
      cartListData: baskets.lines.map(line => ({ ...line })),
      addMoreScheme: null,
    });
    pushOnce('diy_journey', {
      screen: 'filter',
      params: {
        ...journey,
        riskProfileId: params.risk_profile_id,
        tenureId: params.tenure_id,
        goalItemId: goal?.id,
        goalSipAmount: params.sip_amount,
        goalLumpsumAmount: params.lumpsum_amount,
        newGoalData: goal,
        fromModel,
      },
    });
  };

  const basketOf = (basket: BasketNumber) => linesOf(baskets, basket);
  return (
    <BasketInReviewContext.Provider value={baskets.active}>
      <ScreenFrame
        isList
        closesKeyboard
        screenKey={testIds.goalPlanningFlow.goal_plan_review_invest_details_screen}
        isBusy={orderFlow.isConfirming}
        header={
          <PageHeader
            title={t('goal.select_basket')}
            onBackPress={back}
            backTestId={testIds.basketFlow.header_back_icon}
            suffix={<AssetAllocationIcon color={colors.whiteText} />}
            suffixTestIdKey={{ accessibilityLabel: t('common.asset_allocation') }}
            onPressSuffix={baskets.lines.length > 0 ? () => setIsAllocationShown(true) : undefined}
          />
        }
        footer={
          isReady && (
            <PaymentBlock
              type={typeBasket}
              basketOne={basketOf(1)}
              basketTwo={basketOf(2)}
              basketThree={basketOf(3)}
              activeTabIndex={baskets.active - 1}
              bankData={balance.fetchBankBalanceData}
              isBankFetching={balance.isFetching}
              refetchBankBalance={balance.tryAgain}
              tncChecked={areTermsAccepted}
              setTncChecked={setAreTermsAccepted}
              isBtnDisabledForInvalidRM={referral.isIncomplete}
              isLoading={isBusy}
              onPress={() => order(referral.rmReferralCode)}
            />
          )
        }
      >
        {isBusy ? (
          <PageLoader />
        ) : (
          <QueryGate queries={queries} data={isReady ? proposal : undefined}>
            {() => (
              <TabPages
                swipeEnabled={false}
                navigationState={{
                  index: baskets.active - 1,
                  routes: TABS.map(({ basket, title }) => ({ key: String(basket), title: t(title) })),
                }}
                onIndexChange={index => {
                  handleClickEvent('SIP');
                  change({ type: 'opened', basket: TABS[index].basket });
                }}
                renderTabBar={bar => (
                  <>
                    <TabViewBar {...bar} />
                    <ReferredByComponent
                      {...referral.fieldProps}
                      topBorder
                      sipDatesArray={getEuinValidationDates(active)}
                    />
                  </>
                )}
                renderScene={({ route }) =>
                  route.key === String(baskets.active) && (
                    <ReviewTabBasket
                      reviewList={active}
                      onTick={id => change({ type: 'ticked', id })}
                      edit_cart={edit}
                      onDelete={remove}
                      addMoreScheme={addMoreScheme}
                    />
                  )
                }
              />
            )}
          </QueryGate>
        )}
      </ScreenFrame>
      <ReviewSheets orderFlow={orderFlow} removal={removal} />
      {proposal && (
        <AssetAllocationModal
          pieData={proposal}
          isVisible={isAllocationShown}
          onClose={() => setIsAllocationShown(false)}
        />
      )}
      <SavingsAccountRedirect isVisible={blockedReason === 'newToBank'} onClose={clearBlockedReason} />
      <AdvisoryModal
        isVisible={blockedReason === 'advisory'}
        submitBtn={() => {
          handleClickEvent(analyticsKeys.cta.Okay);
          clearBlockedReason();
        }}
      />
    </BasketInReviewContext.Provider>
  );
}
