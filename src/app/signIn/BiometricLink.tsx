import { StyleSheet, TouchableOpacity } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';

/** The link to sign in by biometrics: "Use FaceID". */
export function BiometricLink({ sensor, onPress }: { sensor: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.link}>
      <Text variant="text14SB" color="lightBlueText">
        Use {sensor}
      </Text>
      <Svg width={18} height={12} viewBox="0 0 18 12">
        <Path
          d="M1 6h15M11.5 1.5 16.2 6l-4.7 4.500"
          fill="none"
          stroke={colors.lightBlueText}
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
});
