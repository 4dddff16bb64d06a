import { getDeviceDetails } from './device';

test('an email to support has a dash for what the bank doesn’t know of a new customer or phone', () => {
  const details = getDeviceDetails({}, { id: 1 });
  expect(details).toContain('\nDevice ID : -\n');
  expect(details).toContain('\nName : -\nContact Number : -\nPlenvia ID : -');
});
