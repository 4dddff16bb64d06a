import { ScrollView, Text, View } from 'react-native';
import { cleanUrl } from './apiLog';
import { ConsoleModal } from './ConsoleModal';
import { commonStyles } from './commonStyles';
import { OculonHeader } from './OculonHeader';
import { OculonJsonViewer } from './OculonJsonViewer';
import { t } from './strings';

/** A response body, and the URL that it came from. */
export interface ViewedReply {
  response_data?: string;
  name: string;
}

interface JsonViewerProps {
  jsonData: ViewedReply;
  closeModal: () => void;
}

export const APILogJsonViewer = ({ jsonData, closeModal }: JsonViewerProps) => (
  <ConsoleModal onClose={closeModal}>
    <View style={commonStyles.page}>
      <OculonHeader title="JSON" onCrossPress={closeModal} />
      <ScrollView contentContainerStyle={commonStyles.tree}>
        <Text style={commonStyles.text}>
          {`${t('jsonResponseFor')} `}
          <Text style={commonStyles.marked}>{cleanUrl(jsonData.name)}</Text>
        </Text>
        <OculonJsonViewer jsonData={jsonData.response_data} />
      </ScrollView>
    </View>
  </ConsoleModal>
);
