import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { commonStyles } from './commonStyles';
import { getObjKeyPair } from './pairs';
import { t } from './strings';

interface Pair {
  key: string;
  value: unknown;
}

/** A remote document that can be expanded. */
export function CollapsiableComp({ title, data }: { title: string; data: Pair[] }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={commonStyles.section}>
      <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <Text style={commonStyles.sectionTitle}>{title}</Text>
      </Pressable>
      {isOpen && data.length === 0 && <Text style={commonStyles.note}>{t('not_found_any_data')}</Text>}
      {isOpen && data.length > 0 && (
        <>
          <Row name={t('firebaseConfig')} value={t('firebaseValue')} isTitle />
          <Pairs pairs={data} />
        </>
      )}
    </View>
  );
}

const textOf = (value: unknown) => (value instanceof Object ? JSON.stringify(value) : String(value));

const Row = ({ name, value, isTitle }: { name: string; value: string; isTitle?: boolean }) => (
  <View style={commonStyles.pair}>
    <Text style={[commonStyles.pairText, isTitle && commonStyles.bold]}>{name}</Text>
    <Text style={[commonStyles.pairText, isTitle && commonStyles.bold]}>{value}</Text>
  </View>
);

const Pairs = ({ pairs }: { pairs: Pair[] }) =>
  pairs.map(({ key, value }) =>
    value instanceof Object ? (
      <View key={key} style={commonStyles.inner}>
        <Text style={commonStyles.bold}>{key}</Text>
        {getObjKeyPair(value).map(member => (
          <View key={member.key} style={commonStyles.inner}>
            <Text style={commonStyles.pairText}>{`${member.key}:`}</Text>
            <Member value={member.value} />
          </View>
        ))}
      </View>
    ) : (
      <Row key={key} name={key} value={textOf(value)} />
    ),
  );

/** The value of a field: a text, the fields of an object, or the entries of a list. */
function Member({ value }: { value: unknown }) {
  if (!(value instanceof Object)) return <Text style={commonStyles.pairText}>{textOf(value)}</Text>;
  if (!Array.isArray(value)) return <Pairs pairs={getObjKeyPair(value)} />;
  return value.map((element, index) =>
    element instanceof Object ? (
      getObjKeyPair(element).map(pair => (
        <Row key={`${index}.${pair.key}`} name={pair.key} value={textOf(pair.value)} />
      ))
    ) : (
      <Text key={index} style={commonStyles.pairText}>
        {textOf(element)}
      </Text>
    ),
  );
}
