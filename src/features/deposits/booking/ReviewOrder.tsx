import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { Gate } from '#/components/global/notices/Gate';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { getAccountID } from '#/core/account';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { after } from '#/core/clock';
import { failureOf } from '#/core/http/failure';
import { forget, navigate, replace, useOnNavigationFocus, useParams } from '#/core/navigation';
import { useStore } from '#/core/store';
import { useIsNetworkTrusted } from '#/core/threats';
import { hideToasts, showErrorToast, showInfoToast } from '#/core/toasts';
import { useReviewInformation } from '#/features/account/queries';
import { confirmCartForDeposits } from '#/features/cart/api';
import { useCart } from '#/features/cart/queries';
import type { DepositNominee } from '#/features/nominees/types';
import { useFetchBankBalance } from '#/features/portfolio/queries';
import { AssistedByComp } from '#/features/referral/AssistedByComp';
import { BankBranchdefault } from '#/features/referral/rules';
import { DPSCUnsecureNetworkModal } from '#/features/threats/DPSCUnsecureNetworkModal';
import { MaliciousModal } from '#/features/threats/MaliciousModal';
import { SuccessIconForRD } from '#/icons';
import { depositsChanged } from '../queries';
import { BalanceStrip } from './BalanceStrip';
import { ConfirmFoot } from './ConfirmFoot';
import { answerNominee, depositFilter } from './cart';
import { isShort } from './form';
import { type DepositInCart, depositIn, nomineeAnswer } from './item';
import { bosCodeOf, type DepositKind, KINDS, kindOf } from './kinds';
import { NomineeQuestion } from './NomineeQuestion';
import { OrderSummary } from './OrderSummary';
import { type DepositOptions, useDepositOptions } from './options';

const ids = testIds.fdFlow;
const { cta, actions } = analyticsKeys;

/** So long after the review has opened the bank may still have turned the deposit down. */
const SECOND_LOOK = 2000;

const backToForms = () => navigate('fd_journey', { screen: 'fd_dashboard' });

/** The deposit that waits in the cart, to be booked. */
export function ReviewOrder() {
  const options = useDepositOptions();
  // Who comes back from the choice of a nominee brings no code.
  const [{ basCode }] = useState(useParams<'fd_journey', 'review_order'>());
  return (
    <Gate loads={[options]} data={options.data}>
      {known => <Review kind={kindOf(basCode, known)} options={known} />}
    </Gate>
  );
}

interface ReviewProps {
  kind: DepositKind;
  options: DepositOptions;
}

function Review({ kind, options }: ReviewProps) {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const bosCode = bosCodeOf(kind, options);
  const { review } = KINDS[kind];
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(review.page);
  const isTrusted = useIsNetworkTrusted();
  const [mayWarn, setMayWarn] = useState(true);

  const cart = useCart(depositFilter(bosCode));
  const balance = useFetchBankBalance(accountId);
  const ownBranch = useReviewInformation(user?.id).data?.userBankAccountsDetails?.data?.[0]?.branchName;
  const [isReferred, setIsReferred] = useState(false);
  const [rmCode, setRmCode] = useState('');
  const [chosenBranch, setBranch] = useState<typeof BankBranchdefault>();
  const branch = chosenBranch ?? {
    ...BankBranchdefault,
    branch: { branchCode: '', branchName: ownBranch ?? '' },
  };
  /** The bank's record of the deposit is being changed, or read anew. */
  const [isSettling, setIsSettling] = useState(false);
  /** It leaves the cart while the bank still has to answer, and stays in sight. */
  const [beingBooked, setBeingBooked] = useState<DepositInCart>();
  const [isBooked, setIsBooked] = useState(false);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  /** Nobody knows what became of an order to book it. */
  const [isLeftOpen, setIsLeftOpen] = useState(false);

  const [item] = cart.data?.cartItems ?? [];
  const deposit = beingBooked ?? (item && depositIn(item));
  const isBooking = beingBooked !== undefined && !isBooked;
  // A cart that couldn't be read again may hold another answer by now.
  const isAnswerKnown = beingBooked !== undefined || !cart.isError;
  const answer = deposit && isAnswerKnown ? nomineeAnswer(deposit) : undefined;
  const bankBalance = balance.fetchBankBalanceData?.bankBalance;
  const isAffordable =
    deposit !== undefined && typeof bankBalance === 'number' && !isShort(deposit.amount, bankBalance);
  const isGone = cart.data !== undefined && !deposit;

  useOnNavigationFocus(handlePageLoadEvent);
  const { refetch } = cart;
  useEffect(() => after(SECOND_LOOK, refetch), [refetch]);
  const settle = async () => {
    setIsSettling(true);
    // The cart is being read already when it was to be changed.
    await refetch({ cancelRefetch: false });
    setIsSettling(false);
  };
  const lookInList = () => {
    showInfoToast('otp_verification.dashboard_should_be_updated');
    navigate('deposit', { isFlowFromFDReview: true });
  };
  useOnNavigationFocus(() => {
    if (!isGone) return;
    if (isLeftOpen) {
      lookInList();
    } else {
      showErrorToast('fd.tax_fetch_err');
      backToForms();
    }
  }, isGone);

  const writeNominee = async (nominee?: DepositNominee) => {
    if (!deposit) return;
    setIsSettling(true);
    try {
      const label = t('fd.nominee_consent_header');
      await answerNominee(accountId, bosCode, deposit.id, options, { label, nominee });
    } catch (error) {
      showErrorToast(error);
    }
    // Only what the bank has written down counts as the answer.
    await settle();
  };
  const chooseNominee = () =>
    navigate('auth', {
      screen: 'nomineeDetails',
      params: { fdFlow: true, selectedNominee: deposit?.config.user.nominee, saveNominee: writeNominee },
    });

  const book = async () => {
    if (!deposit || !cart.data) return;
    handleClickEvent(cta.Confirm);
    hideToasts();
    setBeingBooked(deposit);
    const rmReferralCode = isReferred ? rmCode : '';
    try {
      await confirmCartForDeposits(cart.data, accountId, [deposit.id], {
        rmReferralCode,
        branchCode: branch.branch.branchCode,
      });
      setIsBooked(true);
      setIsSheetOpen(true);
      setMayWarn(false);
    } catch (error) {
      showErrorToast(error);
      if (failureOf(error) === 'unknown') setIsLeftOpen(true);
      setBeingBooked(undefined);
      settle();
    }
    depositsChanged(accountId);
  };

  /** The answer must find somebody to tell. */
  const goBack = () => {
    if (isBooking) return;
    // As long as the cart can't be read, the deposit may have been booked.
    if (isLeftOpen && (isSettling || cart.isOutdated)) lookInList();
    else backToForms();
  };
  const viewDeposits = () => {
    setIsSheetOpen(false);
    navigate('deposit', { isFlowFromFDReview: true });
    // The next deposit begins with empty forms.
    forget('fd_journey');
  };
  const bookAnother = () => {
    const selectedTab = Object.keys(KINDS).indexOf(kind);
    replace('fd_journey', { screen: 'fd_dashboard', params: { selectedTab } });
  };

  return (
    <ScreenFrame
      bar={<PageHeader title={t(review.title)} onBackPress={goBack} />}
      isBusy={isBooking}
      screenKey={ids.review_order_screen}
      foot={
        deposit && (
          <>
            {!isAffordable && !isBooked && <BalanceStrip balance={balance} price={deposit.amount} />}
            <ConfirmFoot
              isReady={answer !== undefined && isAffordable && !isBooked}
              isBusy={isBooking || isSettling}
              onTermsOpened={() => handleClickEvent(cta.Terms_And_Condition, actions.HyperLink)}
              onConfirm={book}
            />
          </>
        )
      }
    >
      <Gate loads={[cart]} data={deposit}>
        {shown => (
          <Box gap={24}>
            <OrderSummary
              kind={kind}
              deposit={shown}
              accountNumber={balance.fetchBankBalanceData?.bankAccountNo}
            />
            <NomineeQuestion
              nominee={shown.config.user.nominee}
              answer={answer}
              isDisabled={isSettling || isBooking}
              onYes={chooseNominee}
              onNo={() => writeNominee()}
              titleKey={review.title}
            />
            <AssistedByComp
              topBorder
              isBankBranchRequired
              switchValue={isReferred}
              updateSwitch={isOn => {
                setIsReferred(isOn);
                if (isOn) setMayWarn(false);
              }}
              rmValue={rmCode}
              setRmCode={setRmCode}
              bankBranch={branch}
              setBranchDetails={setBranch}
            />
          </Box>
        )}
      </Gate>
      <BottomModalWithDualButton
        isVerticalButton
        isVisible={isSheetOpen && isTrusted}
        headerIcon={
          <Box marginBottom="spacing16">
            <SuccessIconForRD />
          </Box>
        }
        title={t(review.booked)}
        rightButtonLabel={t('fd.view_all_deposits')}
        onPressRightButton={viewDeposits}
        leftButtonLabel={t('fd.book_another_deposits')}
        onPressLeftButton={bookAnother}
      />
      <DPSCUnsecureNetworkModal />
      <MaliciousModal canShow={mayWarn} setCanShow={setMayWarn} />
    </ScreenFrame>
  );
}
