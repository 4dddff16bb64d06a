import { getEuinValidationDates } from './euin';

test('an employee has to be registered until the last order that is placed, not until those that wait', () => {
  const sip = (startDateForSip: string, isSelected: boolean) => ({
    transactionSubType: 2,
    startDateForSip,
    isSelected,
  });
  expect(getEuinValidationDates([sip('2031-03-05', true), sip('2031-04-05', false)])).toEqual(['2031-03-05']);
});
