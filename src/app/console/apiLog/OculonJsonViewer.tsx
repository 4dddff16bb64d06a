import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { parseJson } from '#/platform/storageCacheService';
import { commonStyles } from '../commonStyles';

/** Shows JSON as a tree whose branches expand when pressed. Any other text is shown as it is. */
export function OculonJsonViewer({ jsonData = '' }: { jsonData?: string }) {
  const data = parseJson<unknown>(jsonData);
  if (data instanceof Object) return <Branches data={data} />;
  return (
    <Text selectable style={commonStyles.text}>
      {jsonData}
    </Text>
  );
}

const Branches = ({ data }: { data: object }) => (
  <>
    {Object.entries(data).map(([name, value]) => (
      <Branch key={name} name={name} value={value} />
    ))}
  </>
);

function Branch({ name, value }: { name: string; value: unknown }) {
  const [isOpen, setIsOpen] = useState(false);
  if (!(value instanceof Object)) {
    return (
      <Text selectable style={commonStyles.text}>
        <Text style={commonStyles.bold}>{`${name}: `}</Text>
        {JSON.stringify(value)}
      </Text>
    );
  }
  const size = Object.keys(value).length;
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={commonStyles.branch}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={commonStyles.bold}>
          {`${isOpen ? '▼' : '▶'} ${name}: ${Array.isArray(value) ? `[${size}]` : `{${size}}`}`}
        </Text>
      </Pressable>
      {isOpen && (
        <View style={commonStyles.inner}>
          <Branches data={value} />
        </View>
      )}
    </View>
  );
}
