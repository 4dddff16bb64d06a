import { type ComponentRef, createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { type KeyboardAwareScrollView, keyboardHeight } from '#/platform/keyboard';
import { spacing } from './theme/spacing';

/** A view that can be scrolled by code. */
export type ScrollingBody = ComponentRef<typeof KeyboardAwareScrollView>;

/** For windows above the page, and for pages that don't scroll. */
export const NO_BODY: { current: ScrollingBody | null } = { current: null };

/** The scrolling view around a form's fields. */
export const BodyInSight = createContext(NO_BODY);

/** Scrolls just far enough to show all of the view, between the top bar and the foot or the keyboard. */
function bringIntoSight(body: ScrollingBody, view: ComponentRef<typeof View>) {
  const content = body.getInnerViewRef();
  view.measureInWindow((_left, top, _width, height) =>
    content?.measureInWindow((_x, start) =>
      body.measureInWindow((_bodyX, bodyTop, _bodyWidth, bodyHeight) => {
        const above = bodyTop - (top - spacing.spacing12);
        const below = top + height + spacing.spacing12 - (bodyTop + bodyHeight - keyboardHeight());
        const way = above > 0 ? -above : Math.max(0, below);
        // A browser stops an animated scroll when the next letter is typed.
        if (way) body.scrollTo({ y: bodyTop - start + way, animated: Platform.OS !== 'web' });
      }),
    ),
  );
}

/** Scrolls into view when it appears. A warning must not stay hidden below the edge. */
export function InSight({ children }: { children: ReactNode }) {
  const body = useContext(BodyInSight);
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (body.current && view.current) bringIntoSight(body.current, view.current);
  }, [body]);
  return <View ref={view}>{children}</View>;
}
