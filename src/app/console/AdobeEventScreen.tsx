import { Text, View } from 'react-native';
import { FlatList } from '#/platform/lists';
import { commonStyles } from './commonStyles';
import { eventResponseLog, type LoggedEvent } from './eventLog';

const STYLES = {
  page: commonStyles.page_event,
  action: commonStyles.action_event,
  error: commonStyles.error_event,
};

const styleOf = (eventType: string) => STYLES[eventType as keyof typeof STYLES] ?? STYLES.error;

/** All analytics events, newest first. */
export const AdobeEventScreen = () => (
  <>
    <ColorLegendHeader />
    <FlatList
      data={[...eventResponseLog]}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Event event={item} />}
      contentContainerStyle={commonStyles.list}
    />
  </>
);

const ColorLegendHeader = () => (
  <View style={commonStyles.legend}>
    <LegendItem name="Page" eventType="page" />
    <LegendItem name="Action" eventType="action" />
    <LegendItem name="Error" eventType="error" />
  </View>
);

const LegendItem = ({ name, eventType }: { name: string; eventType: string }) => (
  <View style={commonStyles.row}>
    <View style={[commonStyles.square, { backgroundColor: styleOf(eventType).backgroundColor }]} />
    <Text style={commonStyles.text}>{name}</Text>
  </View>
);

const Event = ({ event: { eventType, title, content } }: { event: LoggedEvent }) => (
  <View style={styleOf(eventType)}>
    <Text style={commonStyles.eventTitle}>{eventType}</Text>
    <Text style={commonStyles.eventTitle}>{title}</Text>
    <Text selectable style={commonStyles.text}>
      {JSON.stringify(content, null, 2)}
    </Text>
  </View>
);
