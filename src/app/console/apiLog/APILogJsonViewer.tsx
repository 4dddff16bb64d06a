import { Text, View } from 'react-native';
import { ScrollView } from '#/platform/lists';
import { ConsoleModal } from '../ConsoleModal';
import { commonStyles } from '../commonStyles';
import { OculonHeader } from '../OculonHeader';
import { t } from '../strings';
import { cleanUrl } from './apiLog';
import { OculonJsonViewer } from './OculonJsonViewer';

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
