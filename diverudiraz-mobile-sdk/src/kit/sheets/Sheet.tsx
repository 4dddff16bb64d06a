import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalViewProps } from '#/components/packages/ModalView';
import { GradientBarContainer } from '../lists/GradientBarContainer';
import { ModalView } from './ModalView';

/** `style` applies to the white background. */
interface SheetProps extends Omit<ModalViewProps, 'containerStyle'> {
  /** For a sheet whose content scrolls. */
  maxHeight?: '90%';
  /** Takes all of that height, even if the content is short. */
  fillsHeight?: boolean;
}

/** A white sheet at the bottom of the screen. */
export function Sheet({ children, maxHeight, fillsHeight, style, ...layer }: SheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalView
      {...layer}
      containerStyle={styles.atBottom}
      style={[styles.sheet, { maxHeight }, fillsHeight && styles.tall]}
    >
      <GradientBarContainer style={[{ paddingBottom: bottom }, style]} fillsHeight={fillsHeight}>
        {children}
      </GradientBarContainer>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  sheet: { width: '100%', overflow: 'hidden' },
  tall: { flex: 1 },
});
