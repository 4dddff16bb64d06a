import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

interface ProgressRingProps {
  /** 0 to 1. */
  progress: number;
  size: number;
  thickness?: number;
  color: string;
  unfilledColor: string;
  /** Where the ring begins, in degrees clockwise from the top. */
  startAngle?: number;
  /** Shown in the middle. It should state the progress in words. */
  children?: ReactNode;
}

/** A ring that fills clockwise, with rounded ends. */
export function ProgressRing({
  progress,
  size,
  thickness = 5,
  color,
  unfilledColor,
  startAngle = 0,
  children,
}: ProgressRingProps) {
  const done = Math.min(1, Math.max(0, progress || 0));
  const radius = (size - thickness) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={unfilledColor} />
        {done > 0 && (
          <Circle
            {...ring}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[length * done, length]}
            // The stroke of an SVG circle begins at its right side.
            transform={`rotate(${startAngle - 90} ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
