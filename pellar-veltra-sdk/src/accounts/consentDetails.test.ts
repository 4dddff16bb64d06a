import { getConsentDetailsObject } from './consentDetails';

test('customers read the dates that they agree to', () => {
  const terms = {
    FIU: { name: 'Veltra Bank' },
    DataDateTimeRange: { from: '2025-01-02', to: '2031-03-04' },
    Frequency: { value: 45, unit: 'MONTH' },
    startTime: '2026-05-06',
    expireTime: '2030-07-08',
    consentTypes: ['PROFILE', 'SUMMARY'],
  };
  const { data } = getConsentDetailsObject(terms, key => key);
  expect(Object.fromEntries(data.map(({ title, subtitle }) => [title, subtitle]))).toMatchObject({
    duration: '2nd January 2025 - 4th March 2031',
    requestedWhen: '6th May 2026',
    consentExpiry: '8th July 2030',
  });
});
