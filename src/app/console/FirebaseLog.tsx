import { useState } from 'react';
import { Text } from 'react-native';
import { getFirseBaseLogFromStorage } from '#/core/remoteConfigLog';
import { ScrollView } from '#/platform/lists';
import { CollapsiableComp } from './CollapsiableComp';
import { commonStyles } from './commonStyles';
import { getObjKeyPair } from './pairs';
import { t } from './strings';

/** The bank's remote documents as the app last read them. */
export function FirebaseLog() {
  const [log] = useState(() => getFirseBaseLogFromStorage() ?? []);
  return (
    <>
      <Text style={[commonStyles.heading, commonStyles.band]}>{t('firebaseFlag')}</Text>
      <ScrollView contentContainerStyle={commonStyles.list}>
        {log.map(({ key, value }) => (
          // A message may be a plain string.
          <CollapsiableComp
            key={key}
            title={key}
            data={typeof value === 'string' ? [{ key, value }] : getObjKeyPair(value as object)}
          />
        ))}
        {log.length === 0 && <Text style={commonStyles.note}>{t('not_found_any_data')}</Text>}
      </ScrollView>
    </>
  );
}
