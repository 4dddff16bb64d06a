import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { advanceClock, now } from '#/core/clock';
import { changeDate } from '#/core/dates';
import { setSessionState } from '#/core/session/state';
import { AmountField } from './AmountField';
import { DatePickerField } from './DatePickerField';
import DropDown from './DropDown';

beforeEach(() => setSessionState('signedIn'));

test('a date field that begins tomorrow offers tomorrow', async () => {
  advanceClock(Date.parse('2026-03-05T12:00:00+05:30') - now());
  const onDateSelect = jest.fn();
  await render(
    <DatePickerField
      label="Starts on"
      minimumDate={changeDate(1, 'day').toDate()}
      onDateSelect={onDateSelect}
    />,
  );
  await userEvent.press(screen.getByText('Starts on'));
  expect(await screen.findByText('06')).toBeTruthy();
  await userEvent.press(screen.getByText('Done'));
  expect(onDateSelect.mock.calls[0][0].getDate()).toBe(6);
});

function Form() {
  const { control } = useForm({ defaultValues: { state: 0, born: '' } });
  return (
    <>
      <DropDown
        {...{ control }}
        name="state"
        label="State"
        data={[{ id: 1, name: 'Goa' }]}
        labelKey="name"
        valueKey="id"
        errMsg="Refused by the bank"
      />
      <DatePickerField {...{ control }} name="born" label="Born" errMsg="Too young" />
    </>
  );
}

test('the fields of a form show what their owner finds wrong', async () => {
  await render(<Form />);
  expect(screen.getByText('Refused by the bank')).toBeTruthy();
  expect(screen.getByText('Too young')).toBeTruthy();
});

function Amount() {
  const [amount, setAmount] = useState(0);
  return <AmountField label="Monthly SIP" value={amount} onChange={setAmount} />;
}

test('paise that are typed never become rupees', async () => {
  await render(<Amount />);
  const field = screen.getByLabelText('Monthly SIP');
  await userEvent.type(field, '1500.50');
  expect(field).toHaveDisplayValue('1,500');
});
