import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { scale } from '../theme/scale';

const RINGS = [40, 60, 80, 100, 120];

/** Rings that spread from the top right corner. */
export const CornerWaves = ({ opacity }: { opacity?: number }) => (
  <Svg
    opacity={opacity}
    width={scale(130)}
    height={scale(130)}
    viewBox="0 0 130 130"
    fill="none"
    style={styles.corner}
  >
    {RINGS.map(radius => (
      <Path
        key={radius}
        d={`M${130 - radius} 0a${radius} ${radius} 0 0 0 ${radius} ${radius}`}
        stroke="#94D3F5"
        strokeOpacity={0.5}
        strokeWidth={1.5}
      />
    ))}
  </Svg>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
});
