import { type ReactNode, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScrollView } from '#/platform/lists';
import { useWindowSize } from '#/platform/window';
import { Box } from '../Box';
import { useBottomInsets } from '../layout/useBottomInsets';
import { scale } from '../theme/scale';
import { borderRadii, spacing } from '../theme/spacing';
import ModalOverlay from './ModalOverlay';

/** The style of a sheet's panel. */
export interface SheetBoxProps {
  fullWidth?: boolean;
  topPaddingNone?: boolean;
  removeBottomSpacing?: boolean;
  noBorderRad?: boolean;
  blueBackgroundColor?: boolean;
  /** The decorative strip on the sheet's top edge. */
  isVisibileModalOverlyTitle?: boolean;
  alignItems?: ViewStyle['alignItems'];
  /** Percentages are relative to the screen. */
  height?: DimensionValue;
}

/** The small bar above a sheet's edge. */
export const SheetHandle = ({ marginBottom }: { marginBottom: number }) => (
  <Box
    width={scale(40)}
    height={scale(5)}
    alignSelf="center"
    borderRadius="inputBorder"
    backgroundColor="mainBackground"
    style={{ marginBottom }}
  />
);

/** The white panel of a sheet, with its corners and margins. */
export function SheetBox({
  children,
  fullWidth,
  topPaddingNone,
  removeBottomSpacing,
  noBorderRad,
  blueBackgroundColor,
  isVisibileModalOverlyTitle,
  alignItems,
  height,
  scrollsWhenTall,
  accessibilityLabel,
  style,
}: SheetBoxProps & {
  scrollsWhenTall?: boolean;
  accessibilityLabel?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  const { bottomInset } = useBottomInsets();
  const screenHeight = useWindowSize().height;
  const contentLayout: ViewStyle = {
    alignItems,
    paddingHorizontal: fullWidth ? 0 : spacing.spacing20,
    paddingTop: topPaddingNone ? 0 : spacing.spacing30,
    paddingBottom: removeBottomSpacing ? 0 : bottomInset,
  };
  return (
    <Box
      accessibilityLabel={accessibilityLabel}
      backgroundColor={blueBackgroundColor ? 'balanceBlueBox' : 'mainBackground'}
      overflow={fullWidth ? 'hidden' : undefined}
      height={resolveHeight(height, screenHeight)}
      style={[styles.box, !noBorderRad && styles.rounded, !scrollsWhenTall && contentLayout, style]}
    >
      {isVisibileModalOverlyTitle && <ModalOverlay />}
      {scrollsWhenTall ? (
        <Content style={contentLayout} hasFixedHeight={height !== undefined}>
          {children}
        </Content>
      ) : (
        children
      )}
    </Box>
  );
}

const resolveHeight = (height: DimensionValue | undefined, screenHeight: number) =>
  typeof height === 'string' && height.endsWith('%')
    ? (screenHeight * Number.parseFloat(height)) / 100
    : height;

interface ContentProps {
  style: ViewStyle;
  /** The sheet has a height of its own. */
  hasFixedHeight: boolean;
  children: ReactNode;
}

/** Scrolls if the screen is too small for the content. Otherwise the finger drags the sheet. */
function Content({ style, hasFixedHeight, children }: ContentProps) {
  const [visibleHeight, setVisibleHeight] = useState(Number.POSITIVE_INFINITY);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <ScrollView
      scrollEnabled={contentHeight > visibleHeight + 1}
      onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
      style={[styles.middle, hasFixedHeight && styles.filling]}
      contentContainerStyle={[styles.content, style]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Lets content that is too tall shrink, so that its scrolling part can work.
  box: { width: '100%', flexShrink: 1 },
  rounded: { borderTopLeftRadius: borderRadii.modalBorder, borderTopRightRadius: borderRadii.modalBorder },
  middle: { flexGrow: 0, flexShrink: 1 },
  filling: { flexGrow: 1 },
  content: { flexGrow: 1 },
});
