import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SimpleDataTable } from './lists/SimpleDataTable';
import { SipNextDateCard } from './lists/SipNextDateCard';
import { NoDataFound } from './notices/NoDataFound';
import { Text as KitText } from './Text';

test.each([
  [{}, 'no_data_found', 'No Data Found'],
  [{ message: true, dynamicMessage: 'Nothing for “gold”' }, 'no_data_found', 'Nothing for “gold”'],
  [{ goal: true, isJourneyFromDiy: true }, 'goal_no_data_found', 'No Nestora Found'],
])('nothing found: %j', async (props, key, text) => {
  await render(<NoDataFound {...props} />);
  expect(screen.getByTestId(key)).toHaveTextContent(text);
});

const Separator = () => <Text>line</Text>;

test('a table applies its formatters, and has separators only between its rows', async () => {
  await render(
    <SimpleDataTable
      data={[
        { name: 'Veltra Industries', weight: 7.5, rated: false },
        { name: 'Aravalli Cement', weight: 4, rated: true },
      ]}
      headerFormatters={{ name: 'Security', weight: <Text>Sort by weight</Text> }}
      dataFormatters={{
        weight: ({ weight }) => `${weight.toFixed(2)}%`,
        rated: ({ rated }) => rated && <Text>AAA</Text>,
      }}
      modalTestKey="securities"
      Separator={Separator}
    />,
  );
  expect(screen.getByTestId('list_item_header')).toHaveTextContent('Security');
  expect(screen.getByText('Sort by weight')).toBeOnTheScreen();
  expect(screen.getByTestId('list_item_header_2')).toHaveTextContent('rated');
  expect(screen.getByTestId('securities_column_0_1')).toHaveTextContent('7.50%');
  expect(screen.getAllByText('AAA')).toHaveLength(1);
  expect(screen.getAllByText('line')).toHaveLength(1);
});

test('the instalment after one in December is in January', async () => {
  await render(<SipNextDateCard next="28th Dec 2025" instalments="12" transactionSubType={2} />);
  expect(screen.getByText('28th Jan 2026')).toBeOnTheScreen();
});

test('a lump sum has no instalments', async () => {
  await render(<SipNextDateCard next="28th Dec 2025" transactionSubType={1} />);
  expect(screen.queryByText('Next SIP')).toBeNull();
});

test.each([{}, { marginVertical: 4 }, { padding: 8, marginBottom: 2 }])(
  'makes room for marks below the letters of Indian scripts, without moving anything: %j',
  async own => {
    const word = 'రాబడి';
    await render(
      <KitText variant="text12" style={own}>
        {word}
      </KitText>,
    );
    const { padding = 0, marginVertical = 0, marginBottom = marginVertical } = own;
    const style = StyleSheet.flatten(screen.getByText(word).props.style);
    expect(style.paddingBottom).toBeGreaterThan(padding);
    expect(style.paddingBottom + style.marginBottom).toBe(padding + marginBottom);
  },
);
