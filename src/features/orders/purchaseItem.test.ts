import { purchaseItem } from './purchaseItem';

const codes = (values: Record<string, number>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));
const options = {
  MODEOFTRANSACTION: codes({ buy: 1 }),
  TRANSACTIONSUBTYPE: codes({ normal: 1, systematic: 2 }),
  BSEPURCHASETYPE: codes({ fresh: 1, additional: 2 }),
  SYSTEMATICMETHODFREQUENCY: codes({ monthly: 4 }),
};
const sip = { kind: 'sip', amount: 1500, count: 59 } as const;
const lumpsum = { kind: 'lumpsum', amount: 5000, count: undefined } as const;
const folio = { serviceProviderAccountId: 77, serviceProviderAccountNumber: '123/4', existingInvestment: 1 };
const firstInstalment = '2025-02-05';

/** The order in the form in which it is sent. */
const sent = (...order: Parameters<typeof purchaseItem>) =>
  JSON.parse(JSON.stringify(purchaseItem(...order)));

const common = { lineNumber: 0, isAllUnits: false, instrumentId: 1, goalId: 9, modeOfTransaction: 1 };

test('a lump sum into a new folio has no folio, dates or instalments', () => {
  const newFolio = { ...folio, serviceProviderAccountId: 0, existingInvestment: 0 };
  expect(sent({ values: lumpsum, instrumentId: 1, goalId: 9, folio: newFolio }, options)).toEqual({
    ...common,
    totalAmount: 5000,
    transactionSubType: 1,
    transactionTypeId: 1,
    frequency: 0,
  });
});

test('a SIP of a fund that is held', () => {
  expect(sent({ values: sip, instrumentId: 1, goalId: 9, folio, firstInstalment }, options)).toEqual({
    ...common,
    totalAmount: 1500,
    transactionSubType: 2,
    transactionTypeId: 2,
    frequency: 4,
    frequencyDay: 5,
    startDateForSip: expect.stringMatching(/^2025-02-05T00:00:00/),
    transactionCount: 59,
    serviceProviderAccountId: 77,
  });
});

test("a SIP in a goal's basket ends on a date; one in a model portfolio after its instalments", () => {
  const order = { values: sip, instrumentId: 1, goalId: 9, firstInstalment };
  const inGoal = sent({ ...order, basket: { id: 2, goal: { id: 12 } } }, options);
  expect(inGoal).toMatchObject({
    goalId: 12,
    basketId: 2,
    endDateForSip: expect.stringMatching(/^2030-01-05T/),
  });
  expect(inGoal).not.toHaveProperty('transactionCount');
  expect(inGoal).not.toHaveProperty('isModelPortfolio');

  const inModel = sent({ ...order, basket: { id: 3 } }, options);
  expect(inModel).toMatchObject({ goalId: 9, basketId: 3, isModelPortfolio: true, transactionCount: 59 });
  expect(inModel).not.toHaveProperty('endDateForSip');
});

test('without the bank’s codes there is no order', () => {
  expect(() => purchaseItem({ values: lumpsum, instrumentId: 1 }, null)).toThrow();
});
