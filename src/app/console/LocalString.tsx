import { useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, Text, View } from 'react-native';
import { after } from '#/core/clock';
import { matches } from '#/core/validation/checks';
import { en } from '#/translations/en';
import { commonStyles } from './commonStyles';
import { flatobjOnSingleLevel, getObjKeyPair } from './pairs';
import { SearchRow } from './SearchRow';
import { t } from './strings';

const PAGE = 50;
const PAGE_DELAY = 500;

/** Every English text of the app. */
export function LocalString() {
  const [texts] = useState(() => getObjKeyPair(flatobjOnSingleLevel(en.translation)));
  const [search, setSearch] = useState('');
  const [wanted, setWanted] = useState(1);
  const [loaded, setLoaded] = useState(0);
  useEffect(() => after(PAGE_DELAY, () => setLoaded(wanted)), [wanted]);

  const shown = search
    ? texts.filter(({ value }) => matches(String(value), search)).slice(0, PAGE)
    : texts.slice(0, loaded * PAGE);
  const loadMore = () => {
    if (!search && loaded === wanted && shown.length < texts.length) setWanted(wanted + 1);
  };
  return (
    <View style={commonStyles.fill}>
      <Text style={commonStyles.heading}>{t('local_strings')}</Text>
      <SearchRow placeholder={t('searchLocalPlaceholder')} value={search} onChange={setSearch} />
      {shown.length ? (
        <FlatList
          data={shown}
          renderItem={({ item, index }) => (
            <Text style={commonStyles.string}>{`${index + 1} : ${item.value}`}</Text>
          )}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          contentContainerStyle={commonStyles.list}
          keyboardShouldPersistTaps="handled"
        />
      ) : (
        <ActivityIndicator style={commonStyles.fill} />
      )}
    </View>
  );
}
