import {
  type ComponentRef,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useOnChange } from '#/core/hooks/useOnChange';
import { TopModal } from '../../modals/TopModal';
import { useModalQueue } from '../../modals/useModalQueue';
import { Box } from '../Box';
import { colors } from '../theme/colors';
import { getScreenWidth, scale } from '../theme/scale';
import { borderRadii } from '../theme/spacing';

interface CoachMarkStyle {
  /** The content of the tooltip. To close it, the screen has to handle a press in it. */
  tooltip: ReactNode;
  stopOnOutsideClick?: boolean;
  /** The colour over everything except the highlighted element. */
  backdropColor?: string;
  arrowColor?: string;
}

const CoachMarkContext = createContext<CoachMarkStyle>({ tooltip: null });

/** Sets the style of a screen's coach marks. */
export const CoachMark = ({ children, ...markStyle }: CoachMarkStyle & { children: ReactNode }) => (
  <CoachMarkContext value={markStyle}>{children}</CoachMarkContext>
);

interface CopilotStepsProps {
  /** The element to highlight. */
  children?: ReactNode;
  isVisible: boolean;
  /** Called once each time it has shown, however it was closed. */
  onCloseTooltip?: () => void;
}

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A coach mark: highlights an element, with a tooltip beside it. */
export function CopilotSteps({ children, isVisible, onCloseTooltip }: CopilotStepsProps) {
  const target = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<Place>();
  const { isShown } = useModalQueue({ isVisible });

  const stop = () => {
    if (!place) return;
    setPlace(undefined);
    onCloseTooltip?.();
  };
  useOnChange(isVisible, () => {
    if (!isVisible) stop();
  });
  useEffect(() => {
    if (isShown) target.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
  }, [isShown]);

  return (
    <View ref={target} collapsable={false}>
      {children}
      {place && isShown && <Tooltip place={place} onStop={stop} />}
    </View>
  );
}

/** The smallest distance from the tooltip to the screen's sides. */
const MARGIN = scale(12);
const ARROW = scale(8);
/** Large enough to cover any screen in every direction. */
const FAR = 3000;

function Tooltip({ place, onStop }: { place: Place; onStop: () => void }) {
  const {
    tooltip,
    stopOnOutsideClick = true,
    backdropColor = colors.transparent,
    arrowColor = colors.mainBackground,
  } = useContext(CoachMarkContext);
  const window = useRef<ComponentRef<typeof View>>(null);
  const [origin, setOrigin] = useState<{ x: number; y: number }>();
  const [ownWidth, setOwnWidth] = useState(0);

  const { width, height } = place;
  // A modal's window may have another origin than the app's.
  const [x, y] = [place.x - (origin?.x ?? 0), place.y - (origin?.y ?? 0)];
  const screen = getScreenWidth(100);
  const middle = x + width / 2;
  const left = Math.max(MARGIN, Math.min(middle - ownWidth / 2, screen - MARGIN - ownWidth));
  return (
    <TopModal onBack={onStop} style={styles.fill}>
      <View
        ref={window}
        onLayout={() => window.current?.measureInWindow((left, top) => setOrigin({ x: left, y: top }))}
        style={[styles.window, { opacity: origin && ownWidth ? 1 : 0 }]}
      >
        <View
          style={[
            styles.hole,
            { left: x - FAR, top: y - FAR, width: width + 2 * FAR, height: height + 2 * FAR },
            { borderColor: backdropColor },
          ]}
        />
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={stopOnOutsideClick ? onStop : undefined}
        />
        <View
          style={[styles.arrow, { left: middle - ARROW, top: y + height, borderBottomColor: arrowColor }]}
        />
        <Box
          accessibilityViewIsModal
          onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
          style={[
            styles.tooltip,
            // Uses `transform`: with `left`, the text would have less room the further right it starts.
            { top: y + height + ARROW, maxWidth: screen - 2 * MARGIN, transform: [{ translateX: left }] },
          ]}
        >
          {tooltip}
        </Box>
      </View>
    </TopModal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  window: { flex: 1, overflow: 'hidden' },
  hole: { position: 'absolute', borderWidth: FAR },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderWidth: ARROW,
    borderTopWidth: 0,
    borderColor: colors.transparent,
  },
  tooltip: { position: 'absolute', left: 0, overflow: 'hidden', borderRadius: borderRadii.radius10 },
});
