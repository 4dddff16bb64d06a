import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { after } from '#/core/clock';
import { matches } from '#/core/validation/checks';
import { FlatList } from '#/platform/lists';
import { en } from '#/translations/en';
import { commonStyles } from './commonStyles';
import { flatobjOnSingleLevel, getObjKeyPair } from './pairs';
import { SearchRow } from './SearchRow';
import { t } from './strings';

const PAGE_SIZE = 50;
const PAGE_DELAY = 500;

/** Every English text of the app. */
export function LocalString() {
  const [texts] = useState(() => getObjKeyPair(flatobjOnSingleLevel(en.translation)));
  const [search, setSearch] = useState('');
  const [requestedPages, setRequestedPages] = useState(1);
  const [loadedPages, setLoadedPages] = useState(0);
  useEffect(() => after(PAGE_DELAY, () => setLoadedPages(requestedPages)), [requestedPages]);

  const visibleTexts = search
    ? texts.filter(({ value }) => matches(String(value), search)).slice(0, PAGE_SIZE)
    : texts.slice(0, loadedPages * PAGE_SIZE);
  const loadMore = () => {
    if (!search && loadedPages === requestedPages && visibleTexts.length < texts.length)
      setRequestedPages(requestedPages + 1);
  };
  return (
    <View style={commonStyles.fill}>
      <Text style={commonStyles.heading}>{t('local_strings')}</Text>
      <SearchRow placeholder={t('searchLocalPlaceholder')} value={search} onChange={setSearch} />
      {visibleTexts.length ? (
        <FlatList
          data={visibleTexts}
          renderItem={({ item, index }) => (
            <Text style={commonStyles.string}>{`${index + 1} : ${item.value}`}</Text>
          )}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          contentContainerStyle={commonStyles.list}
        />
      ) : (
        <ActivityIndicator style={commonStyles.fill} />
      )}
    </View>
  );
}
