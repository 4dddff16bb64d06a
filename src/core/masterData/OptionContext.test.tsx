import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Api } from '../http/Api';
import { appI18n } from '../i18n/i18n';
import { QueryProvider } from '../query/QueryProvider';
import { queryClient } from '../query/queryClient';
import { OptionContextProvider, useOptionLists } from './OptionContext';

const Form = () => <Text>{useOptionLists().stateList[0]?.name}</Text>;

const journey = (hasForm: boolean) => (
  <QueryProvider>
    <OptionContextProvider isLazy>{hasForm && <Form />}</OptionContextProvider>
  </QueryProvider>
);

const bankHas = (name: string) =>
  jest.spyOn(Api, 'get').mockResolvedValue({ status: 200, data: [{ id: 1, name }] });

afterEach(() => {
  queryClient.clear();
  jest.restoreAllMocks();
});

test('where few screens have forms, the lists are loaded when the first form opens', async () => {
  const get = bankHas('Goa');
  const { rerender } = await render(journey(false));
  expect(get).not.toHaveBeenCalled();
  await rerender(journey(true));
  expect(await screen.findByText('Goa')).toBeOnTheScreen();
});

test('after a change of language, the lists are loaded in that language', async () => {
  bankHas('Goa');
  await render(journey(true));
  expect(await screen.findByText('Goa')).toBeOnTheScreen();
  bankHas('गोवा');
  await act(() => appI18n.changeLanguage('hi'));
  expect(await screen.findByText('गोवा')).toBeOnTheScreen();
});
