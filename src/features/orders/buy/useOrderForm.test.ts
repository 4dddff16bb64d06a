import { act, renderHook } from '@testing-library/react-native';
import { advanceClock, now } from '#/core/clock';
import { momentDate } from '#/core/dates/dates';
import { useStore } from '#/core/store';
import { useOrderForm } from './useOrderForm';

const goTo = async (time: string) => act(async () => advanceClock(Date.parse(`${time}+05:30`) - now()));

test('a form that stays open follows the cut-off time, the day and the fund houses’ holidays', async () => {
  await goTo('2031-03-10T13:59');
  const days = ['2031-03-10', '2031-03-11'].map(date => ({ date, businessDayEquity: true }));
  const holiday = { date: '2031-03-12', businessDayEquity: false };
  useStore.setState({ businessCalendarDate: [...days, holiday] });
  const fund = { instrumentId: 1, purchaseCutoffTime: '14:00:00' };
  const usual = { amount: () => 500 };
  const { result } = await renderHook(() => useOrderForm(fund, [], 'sip', usual));
  const first = () => result.current.first.format('DD MMM');

  expect(first()).toBe('10 Mar');
  await goTo('2031-03-10T14:00:01');
  expect(first()).toBe('11 Mar');
  await goTo('2031-03-11T00:01');
  expect(first()).toBe('11 Mar');
  await goTo('2031-03-12T09:00');
  expect(first()).toBe('13 Mar');
  await act(async () => result.current.setSchedule({ day: 12, count: 12 }));
  expect(first()).toBe('12 Apr');
});

test('only another day brings forward a SIP that is in the cart for a later month', async () => {
  await goTo('2031-03-12T09:00');
  const monthly = { systematicMethodType: 1, frequency: 4 };
  const fund = {
    instrumentId: 1,
    mutualFundsSystematicSettings: [
      { ...monthly, minInstallmentAmount: 500, dates: '14' },
      { ...monthly, minInstallmentAmount: 5000, dates: '20,21' },
    ],
  };
  const inCart = { amount: () => 500, day: 14, start: momentDate('2031-05-14T05:30:00+05:30') };
  const { result } = await renderHook(() => useOrderForm(fund, [], 'sip', inCart));
  const first = () => result.current.first.format('DD MMM');
  expect(first()).toBe('14 May');
  await act(async () => result.current.setAmount(6000));
  expect(first()).toBe('20 May');
  await act(async () => result.current.setSchedule({ day: 20, count: 12 }));
  expect(first()).toBe('20 May');
  await act(async () => result.current.setSchedule({ day: 21, count: 12 }));
  expect(first()).toBe('21 Mar');
});

test('a new amount keeps the day of a SIP in the cart, unless the fund has other days for that amount', async () => {
  await goTo('2031-03-12T09:00');
  const monthly = { systematicMethodType: 1, frequency: 4 };
  const fund = {
    instrumentId: 1,
    mutualFundsSystematicSettings: [
      { ...monthly, minInstallmentAmount: 500, dates: '5,15' },
      { ...monthly, minInstallmentAmount: 5000, dates: '20' },
    ],
  };
  const inCart = { amount: () => 500, day: 14, start: momentDate('2031-03-14T05:30:00+05:30') };
  const { result } = await renderHook(() => useOrderForm(fund, [], 'sip', inCart));
  for (const [amount, day] of [
    [700, 14],
    [6000, 20],
  ]) {
    await act(async () => result.current.setAmount(amount));
    expect(result.current.schedule.day).toBe(day);
  }
});

test('a SIP has the same number of instalments, whether its day or its amount was chosen first', async () => {
  const monthly = { systematicMethodType: 1, frequency: 4 };
  const fund = {
    instrumentId: 1,
    mutualFundsSystematicSettings: [
      { ...monthly, minInstallmentAmount: 500, maxInstallmentNumber: 120 },
      { ...monthly, minInstallmentAmount: 1000 },
    ],
  };
  const { result } = await renderHook(() => useOrderForm(fund, [], 'sip', { amount: () => 1000 }));
  for (const [amount, count] of [
    [500, 120],
    [2500, 360],
  ]) {
    await act(async () => result.current.setSchedule({ ...result.current.schedule, day: 20 }));
    await act(async () => result.current.setAmount(amount));
    expect(result.current.schedule).toEqual({ day: 20, count });
    expect(result.current.check.isValid).toBe(true);
  }
});

test('an order has the limits of the chosen folio', async () => {
  const fund = {
    instrumentId: 1,
    mutualFundsMinInvestmentAmount: 5000,
    mutualFundsMinAdditionalInvestmentAmount: 500,
  };
  const folio = {
    serviceProviderAccountId: 7,
    serviceProviderAccountNumber: '91/2',
    existingInvestment: 1,
  };
  const { result } = await renderHook(() =>
    useOrderForm(fund, [folio], 'lumpsum', { folio, amount: () => 500 }),
  );
  expect(result.current.check.isValid).toBe(true);
  await act(async () => result.current.setFolio());
  expect(result.current.check.isValid).toBe(false);
});
