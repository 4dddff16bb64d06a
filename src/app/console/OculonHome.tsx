import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonStyles } from './commonStyles';
import { OculonHeader } from './OculonHeader';
import { OculonTabBar } from './OculonTabBar';
import { APP_METADATA, t } from './strings';

export function OculonHome({ onCrossPress }: { onCrossPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { NAME, VERSION, ORGANIZATION } = APP_METADATA;
  return (
    <View style={[commonStyles.page, { paddingBottom: bottom }]}>
      <OculonHeader
        title={`${t(NAME)} ${VERSION}`}
        description={t(`@${ORGANIZATION}`)}
        onCrossPress={onCrossPress}
      />
      <OculonTabBar />
    </View>
  );
}
