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

/** Two lines: room for a message under the field that is being typed in. */
const LINE_UNDER_FIELD = scale(48);

interface ScreenFrameProps extends PageNavBarProps {
  /** Replaces the usual bar, which takes its title from this component: `PageHeader`, `Header` … */
  bar?: ReactNode;
  /** The body scrolls by itself, like a list or tabs. It fills the space between bar and foot. */
  isList?: boolean;
  /** The layout of a body that this component scrolls. */
  contentStyle?: ViewStyle;
  /** Fixed at the bottom, above the keyboard: one button, or two in `DualHorizontalButtons`, perhaps with a text above. */
  foot?: ReactNode;
  /** Something is running that no touch may disturb. */
  isBusy?: boolean;
  /** Dragging the body closes the keyboard. For a body that this component scrolls. */
  closesKeyboard?: boolean;
  /** The scrolling body, for a form that scrolls to its first mistake. */
  scrollRef?: Ref<ScrollingBody>;
  /** Follows the body's scroll position, for a bar whose coloured band moves with it. */
  scrollY?: Animated.Value;
  /** The screen's test identifier. */
  screenKey?: string;
}

/**
 * The layout of a screen: a bar, a body and a foot. It keeps the focused field visible, and everything clear of the
 * phone's notches and edges. If a part can't be drawn, the others still show.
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
          // With the keyboard open there is no home indicator to keep clear of.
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
