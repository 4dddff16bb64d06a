import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFetchNomineeDetails } from '#/bank/nominees/queries';
import { useIsNomineeIdentityRequired } from '#/bank/nominees/useIsNomineeIdentityRequired';
import { knownBalance } from '#/bank/portfolio/balance';
import type { BankBalanceData } from '#/bank/portfolio/types';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { Note } from '#/components/global/notices/Note';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { testIds } from '#/components/global/testIds';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { withoutTags } from '#/components/global/text/markup';
import { tncCommonBoldAndLinkTextStyles } from '#/components/global/theme/commonStyles';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { typeBasket, type typeCart, typeRebalancing } from '#/core/constants';
import { useToday } from '#/core/dates/useToday';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { pushOnce, useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { hasAccount } from '#/core/user/account';
import {
  amountToCover,
  balanceState,
  buttonDisabled,
  needsNewFolio,
  type PayableItem,
  payableOf,
  startsToday,
} from './payable';
import { BalanceStrip, BalanceUnknown } from './payment/AccountBalance';
import { COMMISSION, CommissionTermAndCondtionModal } from './payment/CommissionTermAndCondtionModal';
import { TotalAmountAndButtonView } from './payment/TotalAmountAndButtonView';

const nomineeIds = testIds.updateNomineeModalKeys;
const { terms_and_condition_link, commission_and_structure_link } = testIds.commonKeys;
const { pages, cta } = analyticsKeys;

/** How many times per visit the customer can retry loading the balance. */
const MAX_TRIES = 3;
const CLOSED = -1;

export interface PaymentBlockProps {
  type: typeof typeCart | typeof typeBasket | typeof typeRebalancing;
  /** The items to order. All amounts are computed from them. */
  cartData?: PayableItem[];
  /** For the baskets of a goal, instead of `cartData`: the ticked items of the current basket are ordered. */
  basketOne?: PayableItem[];
  basketTwo?: PayableItem[];
  basketThree?: PayableItem[];
  activeTabIndex?: number;
  bankData?: BankBalanceData;
  isBankFetching?: boolean;
  refetchBankBalance: () => void;
  /** The terms are accepted. The caller holds this state. */
  tncChecked: boolean;
  setTncChecked: (isAccepted: boolean) => void;
  /** An order is being placed. */
  isLoading?: boolean;
  /** A SIP would run for longer than is allowed. */
  isSipMaxError?: boolean;
  /** The order only sells. */
  isRedemption?: boolean;
  /** The customer wants to credit an employee, but the code isn't valid. */
  isBtnDisabledForInvalidRM?: boolean;
  /** Places the order. */
  onPress: () => void;
}

/** The footer of every order review: the balance, the terms, the amount due today, and the order button. */
export function PaymentBlock({
  type,
  cartData,
  basketOne,
  basketTwo,
  basketThree,
  activeTabIndex = 0,
  bankData,
  isBankFetching,
  refetchBankBalance,
  tncChecked,
  setTncChecked,
  isLoading,
  isSipMaxError,
  isRedemption,
  isBtnDisabledForInvalidRM,
  onPress,
}: PaymentBlockProps) {
  const { t } = useTranslation();
  const translateIfKey = useTranslateIfKey();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Investment_CART);
  const isAccountOpen = useStore(state => hasAccount(state.user));
  const identifiesNominees = useIsNomineeIdentityRequired();
  const { data: nominees = [] } = useFetchNomineeDetails();
  const today = useToday();
  const [tries, setTries] = useState(0);
  const [termsSection, setTermsSection] = useState(CLOSED);
  const [isNomineePromptOpen, setIsNomineePromptOpen] = useState(false);
  useOnNavigationFocus(() => setTries(0));

  const baskets = [basketOne, basketTwo, basketThree];
  const basket = type === typeBasket ? baskets[activeTabIndex] : undefined;
  const items = basket ? basket.filter(({ isSelected }) => isSelected) : (cartData ?? []);
  const payable = payableOf(items, today);
  const coversSips = baskets.some(one => one?.some(item => startsToday(item, today)));
  const balance = knownBalance(bankData);
  const state = balanceState(balance, amountToCover(payable, coversSips), items, isAccountOpen);

  const mfNominees = nominees.filter(({ isMfNominee }) => isMfNominee);
  const dueNominees = mfNominees.filter(({ isNomineeUpdated }) => isNomineeUpdated === false);
  const opensFolio = needsNewFolio(items, Boolean(basket), t('diy.create_new_folio'));

  const label = () => {
    if (type !== typeRebalancing) return t('goal_rebalance.place_order');
    return t(isRedemption ? 'common.redeem_now' : 'common.Invest_now');
  };
  const order = () => {
    if (identifiesNominees && dueNominees.length > 0) setIsNomineePromptOpen(true);
    else onPress();
  };
  const closePrompt = () => setIsNomineePromptOpen(false);
  const skipNominees = () => {
    closePrompt();
    onPress();
  };
  const updateNominees = () => {
    closePrompt();
    pushOnce('update_nominee', { params: { nomineeItems: dueNominees, allMFNomineeList: mfNominees } });
  };

  const openTerms = (section: number) => {
    // An order that is under way can't be stopped by declining its terms. Their sheet would also cover its code.
    if (isLoading) return;
    handleClickEvent(section === COMMISSION ? cta.Commission_Structure : cta.Terms_And_Condition, 'cta');
    setTermsSection(section);
  };
  const answerTerms = (isAccepted: boolean) => {
    if (isAccepted) handleClickEvent(cta.Terms_And_Condition_Checkbox, 'cta');
    setTncChecked(isAccepted);
    setTermsSection(CLOSED);
  };
  const terms = t('common.i_accept_tc_and_commission_structure');
  const tryAgain = () => {
    setTries(tries + 1);
    refetchBankBalance();
  };
  return (
    <>
      {isSipMaxError && activeTabIndex === 0 && (
        <Note tone="error">{t('common.error_max_sip_instalment')}</Note>
      )}
      {(isBankFetching || (isAccountOpen && balance !== undefined)) && (
        <BalanceStrip balance={isBankFetching ? undefined : balance} isShort={state === 'short'} />
      )}
      {state === 'unknown' && !isBankFetching ? (
        <BalanceUnknown
          reason={translateIfKey(bankData?.ErrorMsg ?? '')}
          onTryAgain={!bankData?.ErrorMsg && tries < MAX_TRIES ? tryAgain : undefined}
        />
      ) : (
        <CheckBoxField
          accessibilityLabel={withoutTags(terms)}
          checked={tncChecked}
          disabled={isLoading}
          // The terms have to be opened before they can be accepted.
          onChecked={() => setTermsSection(COMMISSION)}
          checkStyle={{}}
          rightTextView={
            <ContinousTextWithBoldAndLink
              {...tncCommonBoldAndLinkTextStyles}
              textString={terms}
              isSingleLineForBoxView={false}
              linkTestIdKeys={[terms_and_condition_link, commission_and_structure_link]}
              onLinkPress={(_, section) => openTerms(section)}
              mainTextStyle={{ textAlign: 'left' }}
            />
          }
        />
      )}
      <TotalAmountAndButtonView
        payable={payable}
        buttonLabel={label()}
        isButtonDisabled={buttonDisabled({
          items,
          payable,
          isLoading,
          isBtnDisabledForInvalidRM,
          balance: state,
          isAccepted: tncChecked,
          hasToCost: type === typeBasket,
        })}
        isLoading={isLoading}
        onPress={order}
      />
      <CommissionTermAndCondtionModal
        isVisible={termsSection !== CLOSED}
        itemActiveIndex={termsSection}
        onClose={() => answerTerms(false)}
        onAccept={() => answerTerms(true)}
      />
      <ExpenseRatiomodal
        isVisible={isNomineePromptOpen}
        onClose={closePrompt}
        title={t('nominee_update.update_nominee_details')}
        titleKey={nomineeIds.update_nominee_details_modal}
        des={t('nominee_update.update_nominee_modal_text')}
        descKey={nomineeIds.update_nominee_details_modal_desc}
        isUpdateNominee
        buttonLabel="common.update"
        buttonKey={nomineeIds.update_nominee_details_modal_btn}
        onPressUpdate={updateNominees}
        isSkipBtNVisible={!opensFolio}
        leftButtonLabel={opensFolio ? 'common.close' : 'common.skip'}
        leftButtonKey={nomineeIds.update_nominee_details_modal_skip_btn}
        onPressSkip={skipNominees}
      />
    </>
  );
}
