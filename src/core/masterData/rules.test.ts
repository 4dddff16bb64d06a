import { GENDER_TYPE, womensGoalType } from '../constants';
import { countryChoices, withValueAsId } from './optionRules';
import { goalsOfferedTo, sortGoalData } from './rules';

test('goals are sorted, and the women’s goal is only for women, while it is switched on', () => {
  const list = [
    { id: 2, goalType: womensGoalType, sequence: 2 },
    { id: 1, goalType: 3, sequence: 1 },
  ];
  const goals = sortGoalData(list);
  expect(goals.map(({ id }) => id)).toEqual([1, 2]);
  expect(list[0].id).toBe(2);

  expect(goalsOfferedTo({ id: 7, gender: GENDER_TYPE.FEMALE }, goals, true)).toHaveLength(2);
  expect(goalsOfferedTo({ id: 7, gender: GENDER_TYPE.FEMALE }, goals, false)).toHaveLength(1);
  expect(goalsOfferedTo({ id: 7, gender: GENDER_TYPE.MALE }, goals, true)).toHaveLength(1);
  expect(goalsOfferedTo(null, goals, true)).toHaveLength(1);
});

test('India comes first in one list, and is missing from the other', () => {
  const countries = ['Nepal', 'India', 'Bhutan'].map((name, id) => ({ id, name }));
  const { countryList, otherCountryList } = countryChoices(countries);
  expect(countryList.map(({ name }) => name)).toEqual(['India', 'Bhutan', 'Nepal']);
  expect(otherCountryList.map(({ name }) => name)).toEqual(['Bhutan', 'Nepal']);
  expect(countries[0].name).toBe('Nepal');
  expect(withValueAsId([{ value: 2, label: 'Married' }])).toEqual([{ id: 2, label: 'Married' }]);
});
