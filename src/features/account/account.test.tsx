import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { useStore } from '#/core/store';
import { callsTo, currentRoute, fault, hold, open, signIn } from '#/testing/phone';
import { triggerPhoneEvent } from '../../../sandbox/phones';
import { deleteRegisteredDevice } from './devices/api';

const press = async (text: string, index = 0) =>
  userEvent.press((await screen.findAllByText(text)).at(index)!);

/** Android's own switch calls its value "on". */
const isOn = ({ props: { value, on = value } }: ReturnType<typeof screen.getByText>) => on;

/** Signs in on the first of the customer's phones. */
async function openDevices() {
  await signIn('FULL');
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  useStore.setState({ deviceInfo: { id: 9101 } });
  await open('account_postLogin', { screen: 'registered_devices' });
}

test('a phone that replaces the oldest one shows today as its date of registration', async () => {
  triggerPhoneEvent('FULL', 'crowded');
  await signIn('FULL');
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  await deleteRegisteredDevice('tablet-FULL', true);
  await openDevices();
  const today = formatDateWithCustomFormat(new Date(), dateFormats.DDMMMYY_DASH);
  expect(await screen.findByText(today, { exact: false })).toBeOnTheScreen();
});

test('a phone disappears from the list once the bank has deregistered it', async () => {
  await openDevices();
  const names = await screen.findAllByText(/\(.*\)/);
  expect(names[0]).toHaveTextContent('Android (Browser phone)');
  expect(screen.getAllByText('Deregister')).toHaveLength(2);
  await press('Deregister');
  fault('deleteExistingDevice', 500);
  await press('Yes');
  await screen.findByText('Please try after sometime');
  expect(screen.getByText('iOS (iPad)')).toBeOnTheScreen();
  // The network sends the request twice, and the bank refuses the duplicate.
  fault('deleteExistingDevice', 400, { isDone: true, body: { error: { message: 'No such phone.' } } });
  await press('Yes');
  await screen.findByText('You have successfully de-registered the selected device.');
  expect(screen.queryByText('iOS (iPad)')).toBeNull();
  expect(callsTo('deleteExistingDevice').at(-1)?.body).toMatchObject({ isRegisterCurrentDevice: false });
  // The phone disappears at once, even if the new list takes long to load.
  const answer = hold('fetchRegisteredDevices');
  await press('Deregister');
  await press('Yes');
  await waitFor(() => expect(screen.queryByText('Deregister')).toBeNull());
  answer();
});

test('the current phone can’t be removed, even if the bank doesn’t say which one it is', async () => {
  await openDevices();
  useStore.setState({ deviceInfo: null });
  await screen.findByText('iOS (iPad)');
  await press('Deregister', -1);
  await press('Yes');
  await screen.findByText('Cannot Deregister Current Device!');
  expect(callsTo('deleteExistingDevice')).toEqual([]);
});

test('a switch moves once the bank has accepted the change, and the other channels stay as they are', async () => {
  await signIn('FULL');
  await open('account_postLogin', { screen: 'manage_notifications' });
  await press('Systematic plans');
  const sms = () => screen.findByLabelText('Systematic plans: SMS');
  fault('modeOfNotification', 500);
  await fireEvent(await sms(), 'valueChange', true);
  await screen.findByText('Please try after sometime');
  await waitFor(async () => expect(await sms()).toBeEnabled());
  expect(isOn(await sms())).toBe(false);
  // The bank makes the change, but its answer gets lost.
  fault('modeOfNotification', 500, { isDone: true });
  await fireEvent(await sms(), 'valueChange', true);
  await waitFor(async () => expect(isOn(await sms())).toBe(true));
  expect(isOn(await screen.findByLabelText('Systematic plans: All Modes'))).toBe(true);
});

test('a change isn’t undone by the next one, even if the bank’s list still has the old channels', async () => {
  await signIn('FULL');
  await open('account_postLogin', { screen: 'manage_notifications' });
  await press('Orders');
  const old = {
    communicationTopic: { subCategory: 'Orders' },
    modePush: true,
    modeEmail: true,
    modeSms: true,
  };
  fault('fetchCommunicationMatrix', 200, { body: [old], times: 2 });
  for (const channel of ['Push', 'SMS']) {
    await fireEvent(await screen.findByLabelText(`Orders: ${channel}`), 'valueChange', false);
    await waitFor(() => expect(screen.getByLabelText(`Orders: ${channel}`)).toBeEnabled());
  }
  expect(callsTo('modeOfNotification').at(-1)?.body).toMatchObject({ modePush: false, modeSms: false });
});

test('a switch that is moved while another change is being sent doesn’t seem to be accepted', async () => {
  await signIn('FULL');
  await open('account_postLogin', { screen: 'manage_notifications' });
  await press('Orders');
  const sms = await screen.findByLabelText('Orders: SMS');
  const { onChange } = sms.props;
  const change = hold('modeOfNotification');
  const reading = hold('fetchCommunicationMatrix');
  await fireEvent(screen.getByLabelText('Orders: Push'), 'valueChange', false);
  // The phone was busy, and hadn't disabled this switch yet.
  await act(() => onChange({ nativeEvent: { value: false } }));
  change();
  await waitFor(() => expect(callsTo('fetchCommunicationMatrix')).toHaveLength(3));
  reading();
  await waitFor(() => expect(screen.getByLabelText('Orders: SMS')).toBeEnabled());
  expect(callsTo('modeOfNotification')).toHaveLength(1);
  expect(isOn(screen.getByLabelText('Orders: Push'))).toBe(false);
  expect(isOn(screen.getByLabelText('Orders: SMS'))).toBe(true);
});

test('changes can’t undo each other: Back and the switches wait for the bank', async () => {
  await signIn('FULL');
  const openSwitch = async () => {
    await open('account_postLogin', { screen: 'manage_notifications' });
    await press('Systematic plans');
    return screen.findByLabelText('Systematic plans: SMS');
  };
  const sms = await openSwitch();
  const change = hold('modeOfNotification');
  await fireEvent(sms, 'valueChange', true);
  await userEvent.press(screen.getByLabelText('Go Back'));
  expect(currentRoute().name).toBe('manage_notifications');
  const reading = hold('fetchCommunicationMatrix');
  change();
  await waitFor(() => expect(callsTo('fetchCommunicationMatrix')).toHaveLength(2));
  expect(await openSwitch()).toBeDisabled();
  reading();
  await waitFor(async () => expect(await screen.findByLabelText('Systematic plans: SMS')).toBeEnabled());
});

test('somebody who has left the sign-up before setting an MPIN isn’t asked for it', async () => {
  useStore.setState({ user: { id: 1 } });
  await open('account_postLogin', { screen: 'settings' });
  expect(await screen.findByText('Privacy Policy')).toBeOnTheScreen();
  expect(screen.queryByText('Change mPIN')).toBeNull();
});
