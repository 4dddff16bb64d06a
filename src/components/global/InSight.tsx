import { type ComponentRef, createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { type KeyboardAwareScrollView, keyboardHeight } from '#/platform/keyboard';
import { spacing } from './theme/spacing';

/** What can be told to scroll. */
export type ScrollingBody = ComponentRef<typeof KeyboardAwareScrollView>;

/** Nothing scrolls, or the window that lies over it has its own ways. */
export const NO_BODY: { current: ScrollingBody | null } = { current: null };

/** The scrolling body around the fields of a form. */
export const BodyInSight = createContext(NO_BODY);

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

interface InSightProps {
  /** False: it can wait until the customer comes by. */
  isOn?: boolean;
  children: ReactNode;
}

/** Shows itself when it appears: what warns a customer must not lie hidden below the edge. */
export function InSight({ isOn = true, children }: InSightProps) {
  const body = useContext(BodyInSight);
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (isOn && body.current && view.current) bringIntoSight(body.current, view.current);
  }, [body, isOn]);
  return <View ref={view}>{children}</View>;
}
