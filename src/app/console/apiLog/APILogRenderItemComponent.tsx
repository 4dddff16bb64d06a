import { Pressable, Text, View } from 'react-native';
import { copyText } from '#/platform/clipboard';
import { commonStyles } from '../commonStyles';
import { t } from '../strings';
import { WideButton } from '../WideButton';
import {
  APILogHeadersDisplayComponent,
  APILogRequestDataDisplayComponent,
  QueryParamLogRequestDataDisplayComponent,
} from './APILogBlocks';
import type { ViewedReply } from './APILogJsonViewer';
import { type ApiLogEntry, asCurl, asJson, cleanUrl } from './apiLog';

interface RenderItemProps {
  item: ApiLogEntry;
  handleButtonPress: (reply: ViewedReply) => void;
}

/** One call in the log. */
export function APILogRenderItemComponent({ item, handleButtonPress }: RenderItemProps) {
  const { url, status, method, time, headers, queryParam, requestData, message, success, response } = item;
  return (
    <View style={success ? commonStyles.goodCall : commonStyles.failedCall}>
      <Text
        style={commonStyles.text}
      >{`API Call Executed At: ${new Date(item.currentDate).toLocaleString()}`}</Text>
      <View style={[commonStyles.row, commonStyles.atEnd]}>
        <CopyButton title={t('copyCurlToClipboard')} text={() => asCurl(item)} />
        <CopyButton title={t('copyItemToClipboard')} text={() => asJson(item)} />
      </View>
      <Text style={commonStyles.bold}>URL:</Text>
      <Text selectable style={commonStyles.text}>
        {cleanUrl(url)}
      </Text>
      <View style={[commonStyles.row, commonStyles.apart]}>
        <Value label="Status" value={String(status ?? '')} />
        <Value label="Method" value={method.toUpperCase()} />
        <Value label="Time" value={time === undefined ? '-' : `${time} ms`} />
      </View>
      {headers && <APILogHeadersDisplayComponent headers={headers} />}
      {Object.keys(queryParam).length > 0 && (
        <QueryParamLogRequestDataDisplayComponent requestData={queryParam} />
      )}
      {requestData && <APILogRequestDataDisplayComponent requestData={requestData} />}
      {message && <Text style={commonStyles.message}>{`Response Message:-> ${message}`}</Text>}
      {success && (
        <WideButton
          title={t('viewResponseJSON')}
          onPress={() => handleButtonPress({ response_data: response, name: url })}
        />
      )}
    </View>
  );
}

const CopyButton = ({ title, text }: { title: string; text: () => string }) => (
  <Pressable accessibilityRole="button" style={commonStyles.button} onPress={() => copyText(text())}>
    <Text style={commonStyles.bold}>{title}</Text>
  </Pressable>
);

const Value = ({ label, value }: { label: string; value: string }) => (
  <Text style={commonStyles.text}>
    <Text style={commonStyles.bold}>{`${label}: `}</Text>
    {value}
  </Text>
);
