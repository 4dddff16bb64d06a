import { useState } from 'react';
import { Text, View } from 'react-native';
import { matches } from '#/core/validation/checks';
import { FlatList } from '#/platform/lists';
import { CustomAlert } from './CustomAlert';
import { commonStyles } from './commonStyles';
import { getStoredEndpoints, updateEndpoint } from './endpoints';
import { SearchRow } from './SearchRow';
import { WideButton } from './WideButton';

const rowsOf = (endpoints: Record<string, string>) =>
  Object.entries(endpoints).map(([key, value], index) => ({
    key,
    originalValue: key,
    editedValue: value.trim(),
    index,
  }));

type Row = ReturnType<typeof rowsOf>[number];

/** The names of the bank's endpoints, which a tester can replace. Changes take effect when the console closes. */
export function ApiEndpointsList() {
  const [rows, setRows] = useState(() => rowsOf(getStoredEndpoints()));
  const [selected, setSelected] = useState<Row | null>(null);
  const [search, setSearch] = useState('');
  const save = (row: Row, text: string) => {
    setRows(rowsOf(updateEndpoint(row.key, text)));
    setSelected(null);
  };
  return (
    <View style={commonStyles.fill}>
      <SearchRow
        placeholder="Search..."
        value={search}
        onChange={setSearch}
        clear="Close"
        clearLabel="Close search"
      />
      <FlatList
        data={rows.filter(row => matches(row.key, search) || matches(row.editedValue, search))}
        renderItem={({ item }) => <Endpoint row={item} onChange={() => setSelected(item)} />}
        contentContainerStyle={commonStyles.list}
      />
      {selected && (
        <CustomAlert
          title={`Change Value for ${selected.originalValue}`}
          initialValue={selected.editedValue}
          onCancel={() => setSelected(null)}
          onSave={text => save(selected, text)}
        />
      )}
    </View>
  );
}

function Endpoint({ row, onChange }: { row: Row; onChange: () => void }) {
  const { index, originalValue, editedValue } = row;
  const isChanged = editedValue !== originalValue;
  return (
    <View style={isChanged ? commonStyles.changedCard : commonStyles.card}>
      <Text style={commonStyles.bold}>{`${index + 1}. ${originalValue}`}</Text>
      {isChanged && <Text style={commonStyles.changed}>{`⇅ ⇅ ⇅ ⇅ ⇅ ${editedValue}`}</Text>}
      <WideButton title="Change" label="Change API name here on click" onPress={onChange} />
    </View>
  );
}
