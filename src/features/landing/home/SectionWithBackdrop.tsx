import { type ComponentType, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface SectionWithBackdropProps extends ViewProps {
  Backdrop: ComponentType<{ height: number }>;
  /** The height of the background until the section has been laid out. */
  firstHeight: number;
}

/** A section with a background picture that grows with it. */
export function SectionWithBackdrop({ Backdrop, firstHeight, children, ...props }: SectionWithBackdropProps) {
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
