import { AccountScreen } from '#/features/more/AccountScreen';
import { open, show } from '../phone';
import { tryBadAnswers } from './tryBadAnswers';

const PLAN = { goal_amount: 1_000_000, target_months: 60, goal_name: 'Car' };

tryBadAnswers({
  Discover: () => open('landing'),
  'the More tab': () => show(<AccountScreen />),
  'the choice of an account': () => open('auth', { screen: 'ChooseAccount' }),
  'professional details': () => open('auth', { screen: 'professinalDetails' }),
  'the review of an account': () => open('auth', { screen: 'details_review' }),
  'the KYC': () => open('auth', { screen: 'etb_redirection', params: { stepperCount: 2 } }),
  'the form of a nominee': () => open('auth', { screen: 'cnuNominee' }),
  'the branch of an employee': () =>
    open('fd_journey', {
      screen: 'select_branch',
      params: {
        bankBranch: { state: 'Karnataka', city: 'BENGALURU', branch: { branchCode: '', branchName: '' } },
      },
    }),
  'the customer’s details': () => open('account_postLogin', { screen: 'account_details' }),
  'the customer’s phones': () => open('account_postLogin', { screen: 'registered_devices' }),
  'the choice of notifications': () => open('account_postLogin', { screen: 'manage_notifications' }),
  'the investment profiles': () =>
    open('risk_profile', { screen: 'select_risk_profile', params: { riskProfileName: 'Balanced' } }),
  'insurance products': () => open('insurance_details', { params: { item: { id: 1 }, selectedLobId: 1 } }),
  'the lines of insurance': () => open('account_postLogin', { screen: 'availableInsurancesList' }),
  'the questions that many ask': () => open('chat_search_screen'),
  'the articles': () => open('top_of_mind_pdf_list'),
  'the questions for a profile': () => open('risk_profile', { screen: 'evaluate_risk_profile' }),
  'the amounts for a goal': () => open('goal_planning', { screen: 'investment', params: PLAN }),
  'the baskets for a goal': () =>
    open('goal_planning', {
      screen: 'review_investment_basket',
      params: { ...PLAN, goal_data: { id: 101002 }, risk_profile_id: 3, tenure_id: 49, sip_amount: 20_000 },
    }),
});
