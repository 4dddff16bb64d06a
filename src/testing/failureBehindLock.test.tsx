import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { advanceClock } from '#/core/clock';
import { setSessionState } from '#/core/session/state';
import { hideToasts } from '#/core/toasts';
import { CasUploadModal } from '#/features/statementImport/manual/CasUploadModal';
import { seededCustomer } from '../../sandbox/bank';
import { goalCategories } from '../../sandbox/data/goalCategories';
import { nomineesOf } from '../../sandbox/services/nominees';
import { callsTo, hold, open, show, signIn, untilHeld } from './phone';

jest.mock('#/platform/pickPdf', () => ({
  pickPdf: async () => ({ uri: 'file:///cas.pdf', name: 'cas.pdf', type: 'application/pdf' }),
  discardFile: () => {},
}));

const pass = (milliseconds: number) => act(async () => advanceClock(milliseconds));
const press = async (...texts: string[]) => {
  for (const text of texts) await userEvent.press((await screen.findAllByText(text)).at(-1)!);
};
/** Enough for the calls that check whether the change was made after all. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 200)));

async function requestReport() {
  await open('reports', { screen: 'transactions_report' });
  await press('Receive on email', 'Custom Date', 'Continue');
}

async function uploadStatement() {
  await show(<CasUploadModal isVisible pan="ABCDE1234F" onClose={jest.fn()} onFinish={jest.fn()} />);
  await press('Choose File');
  // The phone's file picker opens and closes.
  for (const _ of ['open', 'close']) await pass(500);
  await userEvent.type(await screen.findByTestId('cas_upload_file_modal_pdf_pass_input'), 'secret12');
  await press('Continue');
}

async function leaveFamily() {
  await open('my_families');
  await press('Exit Family', 'Yes');
}

async function askRelative() {
  await open('add_family_member');
  await userEvent.type(await screen.findByTestId('add_member_textfield'), '70100102');
  await press('Send Request');
}

async function deregisterPhone() {
  await open('account_postLogin', { screen: 'registered_devices' });
  await press('Deregister', 'Yes');
}

async function updateNominee() {
  const items = nomineesOf(seededCustomer('NOMINEES')).find(({ name }) => name === 'Savitri Rao');
  await open('auth', { screen: 'cnuNominee', params: { items, isEditing: true } });
  await press('Update Nominee Details');
}

async function chooseRiskProfile() {
  await open('risk_profile', { screen: 'select_risk_profile', params: {} });
  await userEvent.press(await screen.findByRole('radio', { name: /^Conservative/ }));
  await press('Confirm');
}

async function createGoal() {
  const [selectedGoal, ...subGoal] = goalCategories.filter(({ goalType }) => goalType === 2);
  await open('goal_planning', { screen: 'create_goal', params: { selectedGoal, subGoal } });
  await press('Create Nestora');
}

// On an iPhone, a call that was interrupted in the background fails when the customer returns, so after the lock.
test.each([
  ['a report', 'exportTransactions', 'FULL', requestReport],
  ['an upload', 'uploadCAS', 'FULL', uploadStatement],
  ['leaving a family', 'removeParent', 'FULL', leaveFamily],
  ['a family request', 'sendRequest', 'FULL', askRelative],
  ['deregistering a phone', 'deleteExistingDevice', 'FULL', deregisterPhone],
  ['the update of a nominee', 'updateNomineeDetails', 'NOMINEES', updateNominee],
  ['the choice of a risk profile', 'updateRiskProfile', 'FULL', chooseRiskProfile],
  ['creating a goal', 'createNewGoalForAccount', 'FULL', createGoal],
])(
  'if %s fails after the app has locked, the customer is told after the MPIN',
  async (_, path, customer, change) => {
    await signIn(customer);
    const answer = hold(path, 500);
    await change();
    await untilHeld(path);
    await act(() => setSessionState('locked'));
    answer();
    await waitFor(() => expect(callsTo(path)).toMatchObject([{ status: 500 }]));
    await settle();
    // Entering the MPIN hides what the lock screen has shown.
    await act(hideToasts);
    await act(() => setSessionState('signedIn'));
    await pass(500);
    expect(await screen.findByText(/^(Please try after sometime|Something Went Wrong)$/)).toBeOnTheScreen();
  },
);
