import { detailsToSend, startingValues } from './rules';

const known = { maritalStatusId: 1, spouseName: ' Meena ', birthCity: ' Pune ', addressTypeId: 2 };
const types = [{ id: 2, name: 'Business' }];

test('what the bank knows goes back under its other names, without blanks at the ends', () => {
  expect(detailsToSend(startingValues(known), types)).toMatchObject({
    maritalStatus: 1,
    spouseName: 'Meena',
    birthCity: 'Pune',
    addressTypeId: 2,
    addressType: 'Business',
  });
});

test('who isn’t married any more has no spouse', () => {
  const form = { ...startingValues(known), maritalStatus: 2 };
  expect(detailsToSend(form, types).spouseName).toBe('');
});
