import { fundNominees } from './sections';

test('only nominees of the funds are shown', () => {
  const userNomineeDetails = [{ nomineeName: 'A' }, { nomineeName: 'B', isMfNominee: true }];
  expect(fundNominees({ userNomineeDetails }).map(({ nomineeName }) => nomineeName)).toEqual(['B']);
});
