import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonStyles } from './commonStyles';
import { t } from './strings';

interface OculonHeaderProps {
  title: string;
  description?: string;
  onCrossPress: () => void;
}

/** The blue bar at the top of a console page, with the button that closes it. */
export function OculonHeader({ title, description, onCrossPress }: OculonHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[commonStyles.topBar, { paddingTop: top + 8 }]}>
      <View style={commonStyles.names}>
        <Text style={commonStyles.title}>{title}</Text>
        {description && <Text style={commonStyles.description}>{description}</Text>}
      </View>
      <Pressable accessibilityRole="button" style={commonStyles.close} onPress={onCrossPress}>
        <Text style={commonStyles.closeText}>{t('close')}</Text>
      </Pressable>
    </View>
  );
}
