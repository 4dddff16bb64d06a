import { addToCart, fetchCart } from '#/bank/cart/api';
import type { CartFilter, NewCartItem } from '#/bank/cart/types';
import { FUND_PURCHASES } from '#/bank/cart/types';
import type { InvestmentParams } from '#/bank/funds/types';
import { fetchUnclassifiedGoal } from '#/bank/goals/api';
import { flowGoalPlanning } from '#/core/constants';
import { ensureMade } from '#/core/http/ensureMade';
import { rethrowIfSignedOut } from '#/core/http/failure';
import { refreshUser } from '#/core/session/customer';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { riskProfileIdOf, saveRiskProfileOf } from '#/core/user/userData';
import { kycCompleted } from '#/features/kyc/api';
import { buyerStep } from './buyerStep';

/** The goal, basket or portfolio that a fund is bought for. */
export type PurchaseJourney = Pick<
  InvestmentParams,
  'flowName' | 'fromModel' | 'newGoalData' | 'basketId' | 'isSelfJourney'
>;

export const isForGoal = ({ flowName }: PurchaseJourney) => flowName === flowGoalPlanning;

/** The filter for purchases in the cart that belong to the same journey. */
export function purchasesFor(goalId: number | undefined, journey: PurchaseJourney): CartFilter {
  const goalType = isForGoal(journey) && journey.newGoalData?.type;
  return {
    ...FUND_PURCHASES,
    goalIds: goalId ? [goalId] : [],
    goalTypeIds: goalType ? [goalType] : [],
    isModelPortfolio: journey.fromModel,
  };
}

type Outcome = 'added' | 'alreadyInCart' | 'riskProfile' | Exclude<ReturnType<typeof buyerStep>, 'open'>;

/** A value of KYCSTATUS. */
const KYC_IN_PROGRESS = 5;

/**
 * Refreshes the customer's KYC and risk profile, which they may have changed elsewhere. If that fails, those in the
 * store are used.
 */
async function refreshKycAndRiskProfile() {
  const { user, savedRiskProfile } = useStore.getState();
  if (!user) return;
  try {
    const isKycDone = user.investorDetails?.kycStatus === KYC_IN_PROGRESS && (await kycCompleted(user.id));
    if (isKycDone || !savedRiskProfile?.id) saveRiskProfileOf(await refreshUser());
  } catch (error) {
    rethrowIfSignedOut(error);
  }
}

/**
 * Puts a fund into the customer's cart. If they have to do something else first, that is the outcome. Fails if the bank
 * doesn't accept the fund.
 */
export async function addFundToCart(item: NewCartItem, journey: PurchaseJourney): Promise<Outcome> {
  await refreshKycAndRiskProfile();
  const { user, globalOptionData, cartListData } = useStore.getState();
  const step = buyerStep(user, globalOptionData);
  if (step !== 'open') return step;

  const accountId = getAccountID(user);
  const goalId = item.goalId ?? (await fetchUnclassifiedGoal(accountId)).id;
  const cart = await fetchCart(accountId, purchasesFor(goalId, journey));
  const isSame = (other: Partial<Pick<NewCartItem, 'instrumentId' | 'transactionSubType'>>) =>
    other.instrumentId === item.instrumentId && other.transactionSubType === item.transactionSubType;
  // The funds of a basket aren't in the cart any more, once its review has taken them over.
  const isFillingBasket = (isForGoal(journey) || journey.fromModel) && !journey.isSelfJourney;
  const isAlreadyInCart = isFillingBasket
    ? cartListData.some(one => isSame(one) && one.basketId === journey.basketId)
    : cart.cartItems.some(isSame);
  if (isAlreadyInCart) return 'alreadyInCart';
  if (!riskProfileIdOf(useStore.getState())) return 'riskProfile';

  const request = { cartUniqueId: cart.uniqueId, cartItems: [{ ...item, goalId }] };
  const wasAdded = async () => {
    const { cartItems } = await fetchCart(accountId, purchasesFor(goalId, journey));
    return cartItems.some(one => isSame(one) && cart.cartItems.every(({ id }) => id !== one.id));
  };
  await ensureMade(() => addToCart(cart.id, accountId, request), wasAdded);
  return 'added';
}
