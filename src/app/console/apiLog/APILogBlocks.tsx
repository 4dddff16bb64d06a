import { useState } from 'react';
import { Text, View } from 'react-native';
import { parseJson } from '#/platform/storageCacheService';
import { commonStyles } from '../commonStyles';
import { t } from '../strings';
import { WideButton } from '../WideButton';

export const APILogHeadersDisplayComponent = ({ headers }: { headers: Record<string, string> }) => (
  <Block
    show={t('showRequestHeaders')}
    hide={t('hideRequestHeaders')}
    title={t('headers')}
    rows={Object.entries(headers).map(([name, value]) => [name, JSON.stringify(value)])}
  />
);

interface QueryProps {
  requestData: Record<string, string | undefined>;
}

export const QueryParamLogRequestDataDisplayComponent = ({ requestData }: QueryProps) => (
  <Block
    show="Show Query Parameters"
    hide="Hide Query Parameters"
    title={t('queryParamData')}
    rows={Object.entries(requestData)}
  />
);

export function APILogRequestDataDisplayComponent({ requestData }: { requestData: string }) {
  const body = parseJson<object>(requestData);
  const members = Object.entries(body instanceof Object ? body : {});
  return (
    <Block
      show="Show Request Parameters"
      hide="Hide Request Parameters"
      title={t('requestData')}
      rows={
        members.length ? members.map(([name, value]) => [name, JSON.stringify(value)]) : [['', requestData]]
      }
    />
  );
}

interface BlockProps {
  show: string;
  hide: string;
  title: string;
  rows: [name: string, value: string | undefined][];
}

/** Details of a call, collapsed at first. */
function Block({ show, hide, title, rows }: BlockProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <WideButton
        title={isOpen ? hide : show}
        style={isOpen && commonStyles.openBar}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View>
          <Text style={commonStyles.bold}>{title}</Text>
          {rows.map(([name, value]) => (
            <Text key={name} selectable style={commonStyles.text}>
              {name && <Text style={commonStyles.bold}>{`${name}: `}</Text>}
              {value}
            </Text>
          ))}
        </View>
      )}
    </>
  );
}
