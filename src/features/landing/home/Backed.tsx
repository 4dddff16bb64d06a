import { type ComponentType, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface BackedProps extends ViewProps {
  Backdrop: ComponentType<{ height: number }>;
  /** What the backdrop measures until the section is laid out. */
  firstHeight: number;
}

/** A section with a picture behind it that grows with the section. */
export function Backed({ Backdrop, firstHeight, children, ...props }: BackedProps) {
  const [height, setHeight] = useState(firstHeight);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)} {...props}>
      <View style={styles.backdrop}>
        <Backdrop height={height} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
