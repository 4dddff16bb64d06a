import { type ReactNode, type Ref, useState } from 'react';
import { type Animated, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardStickyView } from '#/platform/keyboard';
import { Box } from './Box';
import { PageNavBar, type PageNavBarProps } from './bars/PageNavBar';
import { ScrollSeparator } from './bars/ScrollSeparator';
import Container from './Container';
import type { ScrollingBody } from './InSight';
import { Sections } from './Sections';
import { colors } from './theme/colors';
import { scale } from './theme/scale';
import { spacing } from './theme/spacing';
import { useBottomInsets } from './useBottomInsets';

/** Two lines: what a field says of the text in it shows while one types. */
const LINE_UNDER_FIELD = scale(48);

interface ScreenFrameProps extends PageNavBarProps {
  /** In place of the usual bar, which takes its title and all else from the frame: `PageHeader`, `Header` … */
  bar?: ReactNode;
  /** The body scrolls by itself: a list, tabs. It fills the room between bar and foot. */
  isList?: boolean;
  /** Lays out a body that the frame scrolls. */
  contentStyle?: ViewStyle;
  /** One button, two in `DualHorizontalButtons`, a word above them: stays at the lower edge, above the keyboard. */
  foot?: ReactNode;
  /** Something is under way that no touch must disturb. */
  isBusy?: boolean;
  /** Dragging the body that the frame scrolls closes the keyboard. */
  closesKeyboard?: boolean;
  /** Of the body that the frame scrolls: for a form that shows its first fault. */
  scrollRef?: Ref<ScrollingBody>;
  /** Follows the body that the frame scrolls: for a bar whose coloured band moves up with it. */
  scrollY?: Animated.Value;
  /** The screen's test identifier. */
  screenKey?: string;
}

/**
 * A screen: its bar, a body that keeps the field typed into in sight, and a foot. It keeps clear of the phone's
 * edges, so that nothing in it needs to. What can't be drawn takes only its own place.
 */
export function ScreenFrame({
  bar,
  isList,
  contentStyle,
  foot,
  isBusy,
  closesKeyboard,
  scrollRef,
  scrollY,
  screenKey,
  children,
  ...barProps
}: ScreenFrameProps) {
  const { bottom } = useSafeAreaInsets();
  const { bottomInset } = useBottomInsets();
  const [footHeight, setFootHeight] = useState(0);
  const endsAtEdge = !foot;
  return (
    <Box
      flex={1}
      backgroundColor="mainBackground"
      pointerEvents={isBusy ? 'none' : 'auto'}
      testID={screenKey}
    >
      {bar === undefined ? <PageNavBar {...barProps} /> : bar}
      {isList ? (
        <Box flex={1} style={endsAtEdge && { paddingBottom: bottom }}>
          <Sections>{children}</Sections>
        </Box>
      ) : (
        <Container
          ref={scrollRef}
          closesKeyboard={closesKeyboard}
          extraScrollHeight={footHeight + LINE_UNDER_FIELD}
          onScroll={scrollY && (({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y))}
          contentContainerStyle={[
            styles.content,
            endsAtEdge && { paddingBottom: spacing.spacing20 + bottom },
            contentStyle,
          ]}
        >
          <Sections>{children}</Sections>
        </Container>
      )}
      {foot && (
        <KeyboardStickyView
          // The room above the home indicator isn't needed above the keyboard.
          offset={{ opened: bottomInset - spacing.spacing12 }}
          onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
        >
          <ScrollSeparator />
          <Box style={[styles.foot, { paddingBottom: bottomInset }]}>{foot}</Box>
        </KeyboardStickyView>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingTop: spacing.spacing16,
    paddingHorizontal: spacing.pageSpacing,
    paddingBottom: spacing.spacing20,
  },
  foot: {
    gap: spacing.spacing12,
    paddingHorizontal: spacing.pageSpacing,
    backgroundColor: colors.mainBackground,
  },
});
