import { useEffect, useReducer, useState } from 'react';
import { Text, View } from 'react-native';
import { matches } from '#/core/validation/checks';
import { FlatList } from '#/platform/lists';
import { commonStyles } from '../commonStyles';
import { SearchRow } from '../SearchRow';
import { t } from '../strings';
import { WideButton } from '../WideButton';
import { APILogJsonViewer, type ViewedReply } from './APILogJsonViewer';
import { APILogRenderItemComponent } from './APILogRenderItemComponent';
import { clearApiLogs, oculonApiResponseLog, subscribeToApiLogs, unsubscribeFromApiLogs } from './apiLog';

/** The app's calls, newest first. */
export function APILogScreen() {
  // The log is mutated in place, so every render has to read it again. The React Compiler would skip that.
  'use no memo';
  const [search, setSearch] = useState('');
  const [jsonData, setJsonData] = useState<ViewedReply | null>(null);
  const [, rerender] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    subscribeToApiLogs(rerender);
    return () => unsubscribeFromApiLogs(rerender);
  }, []);
  return (
    <View style={commonStyles.fill}>
      <WideButton title={`${t('clearItemsList')} 💡`} style={commonStyles.wide} onPress={clearApiLogs} />
      <SearchRow placeholder={t('searchPlaceholder')} value={search} onChange={setSearch} />
      <FlatList
        data={oculonApiResponseLog.filter(({ url }) => matches(url, search))}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <APILogRenderItemComponent item={item} handleButtonPress={setJsonData} />}
        ListEmptyComponent={<Text style={commonStyles.note}>{t('noResultsFound')}</Text>}
        contentContainerStyle={commonStyles.list}
      />
      {jsonData && <APILogJsonViewer jsonData={jsonData} closeModal={() => setJsonData(null)} />}
    </View>
  );
}
