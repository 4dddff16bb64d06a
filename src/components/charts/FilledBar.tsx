import { StyleSheet, View } from 'react-native';

interface FilledBarProps {
  /** 0 to 1. */
  progress: number;
  height: number;
  radius: number;
  color: string;
  unfilledColor: string;
}

/**
 * A progress bar without animation, so that long lists of them scroll smoothly. A text beside it must tell screen
 * readers the progress.
 */
export function FilledBar({ progress, height, radius, color, unfilledColor }: FilledBarProps) {
  const done = Math.min(1, Math.max(0, progress || 0)) * 100;
  return (
    <View style={[styles.bar, { height, borderRadius: radius, backgroundColor: unfilledColor }]}>
      <View style={{ width: `${done}%`, height, borderRadius: radius, backgroundColor: color }} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { width: '100%', overflow: 'hidden' } });
