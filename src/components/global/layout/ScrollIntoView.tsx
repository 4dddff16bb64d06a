import { type ComponentRef, createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';
import { Platform, View } from 'react-native';
import { useOnMount } from '#/core/hooks/useOnMount';
import { type KeyboardAwareScrollView, keyboardHeight } from '#/platform/keyboard';
import { getWindowSize } from '#/platform/window';
import { scale } from '../theme/scale';
import { spacing } from '../theme/spacing';

/** A view that can be scrolled by code. */
export type ScrollingBody = ComponentRef<typeof KeyboardAwareScrollView>;

/** Two lines, for a message under the focused field. */
export const SPACE_UNDER_FIELD = scale(48);

interface FormBody {
  body: RefObject<ScrollingBody | null>;
  /** The space between the keyboard and the focused field: for its message, and for a footer on top of the keyboard. */
  extraScrollHeight: number;
}

/** For modals above the page, and for pages that don't scroll. */
export const NO_BODY: FormBody = { body: { current: null }, extraScrollHeight: 0 };

/** The scrolling view around a form's fields. */
export const ScrollBodyContext = createContext(NO_BODY);

/** Scrolls just far enough to show all of the view, between the top bar and the footer or the keyboard. */
function scrollIntoView(body: ScrollingBody, view: ComponentRef<typeof View>, extraScrollHeight: number) {
  const content = body.getInnerViewRef();
  view.measureInWindow((_left, top, _width, height) =>
    content?.measureInWindow((_x, contentTop) =>
      body.measureInWindow((_bodyX, bodyTop, _bodyWidth, bodyHeight) => {
        const hiddenAbove = bodyTop - (top - spacing.spacing12);
        const keyboard = keyboardHeight();
        const visibleBottom = keyboard
          ? getWindowSize().height - keyboard - (extraScrollHeight - SPACE_UNDER_FIELD)
          : bodyTop + bodyHeight;
        const hiddenBelow = top + height + spacing.spacing12 - visibleBottom;
        const distance = hiddenAbove > 0 ? -hiddenAbove : Math.max(0, hiddenBelow);
        // A browser stops an animated scroll when the next character is typed.
        if (distance) body.scrollTo({ y: bodyTop - contentTop + distance, animated: Platform.OS !== 'web' });
      }),
    ),
  );
}

/** Scrolls its content into view when it appears. Otherwise a warning might stay hidden below the edge. */
export function ScrollIntoView({ children }: { children: ReactNode }) {
  const { body, extraScrollHeight } = useContext(ScrollBodyContext);
  const view = useRef<ComponentRef<typeof View>>(null);
  useOnMount(() => {
    if (body.current && view.current) scrollIntoView(body.current, view.current, extraScrollHeight);
  });
  return <View ref={view}>{children}</View>;
}
