import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';

/** The thin decorative strip on a sheet's top edge. */
export default function ModalOverlay() {
  return (
    <LinearGradient
      colors={[`${colors.primaryColor}00`, colors.primaryColor, `${colors.primaryColor}00`]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: -scale(1.5),
    alignSelf: 'center',
    width: scale(120),
    height: scale(3),
    borderRadius: scale(3),
    // Some sheets begin with a coloured panel.
    zIndex: 1,
  },
});
