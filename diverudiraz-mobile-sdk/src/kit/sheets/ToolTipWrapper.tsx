import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useWindowSize } from '#/platform/window';
import { getIcons } from '../icons';
import { ModalView } from './ModalView';

interface ToolTipWrapperProps {
  /** What the tooltip belongs to. A press on it opens the tooltip. */
  children: ReactNode;
  /** Pressing the children doesn't open the tooltip. */
  noTooltip?: boolean;
  /** The accessible label of an icon without text. */
  label?: string;
  isVisible?: boolean;
  setIsVisible?: (isVisible: boolean) => void;
  description?: string;
  placement?: 'top' | 'bottom';
}

/** The height of a bubble with a few lines. */
const BUBBLE_HEIGHT = 120;

/** A tooltip: explains something in a dark bubble beside it. */
export function ToolTipWrapper({
  children,
  noTooltip = false,
  label,
  isVisible = false,
  setIsVisible,
  description,
  placement = 'bottom',
}: ToolTipWrapperProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [position, setPosition] = useState<Pick<ViewStyle, 'top' | 'bottom'>>({ top: 0 });
  const anchor = useRef<ComponentRef<typeof View>>(null);
  const { height } = useWindowSize();
  const { Cross } = getIcons();
  const show = (isShown: boolean) => (setIsVisible ?? setIsOpen)(isShown);
  const open = () =>
    anchor.current?.measureInWindow((_x, y, _width, anchorHeight) => {
      const anchorBottom = y + anchorHeight;
      // Otherwise it would open out of sight at the lower edge of the screen.
      const isAbove = placement === 'top' || height - anchorBottom < BUBBLE_HEIGHT;
      setPosition(isAbove ? { bottom: height - y + 8 } : { top: anchorBottom + 8 });
      show(true);
    });
  return (
    <View ref={anchor} collapsable={false}>
      {noTooltip ? (
        children
      ) : (
        <Pressable accessibilityRole="button" accessibilityLabel={label} hitSlop={12} onPress={open}>
          {children}
        </Pressable>
      )}
      <ModalView
        ignoresContentPress
        visible={isVisible || isOpen}
        dismiss={() => show(false)}
        containerStyle={styles.layer}
        style={[styles.bubble, position]}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap={12}
          minWidth={300}
          minHeight={52}
          padding={12}
          borderRadius={10}
          backgroundColor="NEUTRAL.800"
        >
          <Box flex={1}>
            <Text size="xsmall" color="SHADES.WHITE_00">
              {description}
            </Text>
          </Box>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            hitSlop={14}
            onPress={() => show(false)}
          >
            <Cross width={16} height={16} color="#FFFFFF" />
          </Pressable>
        </Box>
      </ModalView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: 'transparent' },
  bubble: { position: 'absolute', alignSelf: 'center', maxWidth: 330 },
});
