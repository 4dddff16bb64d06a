import { type ComponentRef, createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { keyboardHeight } from '#/platform/keyboard';
import type { ScrollingBody } from './Container';
import { spacing } from './theme/spacing';

/** The scrolling body around the fields of a form. */
export const BodyInSight = createContext<{ current: ScrollingBody | null }>({ current: null });

/** Scrolls just so far that all of the view stands under the bar, and above the foot and the keyboard. */
function bringIntoSight(body: ScrollingBody, view: ComponentRef<typeof View>) {
  const content = body.getInnerViewRef();
  view.measureInWindow((_left, top, _width, height) =>
    content?.measureInWindow((_x, start) =>
      body.measureInWindow((_bodyX, bodyTop, _bodyWidth, bodyHeight) => {
        const above = bodyTop - (top - spacing.spacing12);
        const below = top + height + spacing.spacing12 - (bodyTop + bodyHeight - keyboardHeight());
        const way = above > 0 ? -above : Math.max(0, below);
        // A browser breaks off a movement when the next letter is typed.
        if (way) body.scrollTo({ y: bodyTop - start + way, animated: Platform.OS !== 'web' });
      }),
    ),
  );
}

/** Shows itself when it appears: what warns a customer must not lie hidden below the edge. */
export function InSight({ children }: { children: ReactNode }) {
  const body = useContext(BodyInSight);
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (body.current && view.current) bringIntoSight(body.current, view.current);
  }, [body]);
  return <View ref={view}>{children}</View>;
}
