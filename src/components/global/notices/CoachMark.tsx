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

interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A coach mark: highlights an element, with a tooltip beside it. */
export function CopilotSteps({ children, isVisible, onCloseTooltip }: CopilotStepsProps) {
  const target = useRef<ComponentRef<typeof View>>(null);
  const [area, setArea] = useState<Area>();
  const { isShown } = useModalQueue({ isVisible });

  const close = () => {
    if (!area) return;
    setArea(undefined);
    onCloseTooltip?.();
  };
  useOnChange(isVisible, () => {
    if (!isVisible) close();
  });
  useEffect(() => {
    if (isShown) target.current?.measureInWindow((x, y, width, height) => setArea({ x, y, width, height }));
  }, [isShown]);

  return (
    <View ref={target} collapsable={false}>
      {children}
      {area && isShown && <Tooltip area={area} onClose={close} />}
    </View>
  );
}

/** The smallest distance from the tooltip to the screen's sides. */
const MARGIN = scale(12);
const ARROW = scale(8);
/** Large enough to cover any screen in every direction. */
const BACKDROP_SIZE = 3000;

function Tooltip({ area, onClose }: { area: Area; onClose: () => void }) {
  const {
    tooltip,
    stopOnOutsideClick = true,
    backdropColor = colors.transparent,
    arrowColor = colors.mainBackground,
  } = useContext(CoachMarkContext);
  const window = useRef<ComponentRef<typeof View>>(null);
  const [origin, setOrigin] = useState<{ x: number; y: number }>();
  const [tooltipWidth, setTooltipWidth] = useState(0);

  const { width, height } = area;
  // A modal's window may have another origin than the app's.
  const [x, y] = [area.x - (origin?.x ?? 0), area.y - (origin?.y ?? 0)];
  const screen = getScreenWidth(100);
  const middle = x + width / 2;
  const left = Math.max(MARGIN, Math.min(middle - tooltipWidth / 2, screen - MARGIN - tooltipWidth));
  return (
    <TopModal onBack={onClose} style={styles.fill}>
      <View
        ref={window}
        onLayout={() => window.current?.measureInWindow((left, top) => setOrigin({ x: left, y: top }))}
        style={[styles.window, { opacity: origin && tooltipWidth ? 1 : 0 }]}
      >
        <View
          style={[
            styles.hole,
            {
              left: x - BACKDROP_SIZE,
              top: y - BACKDROP_SIZE,
              width: width + 2 * BACKDROP_SIZE,
              height: height + 2 * BACKDROP_SIZE,
            },
            { borderColor: backdropColor },
          ]}
        />
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={stopOnOutsideClick ? onClose : undefined}
        />
        <View
          style={[styles.arrow, { left: middle - ARROW, top: y + height, borderBottomColor: arrowColor }]}
        />
        <Box
          accessibilityViewIsModal
          onLayout={({ nativeEvent }) => setTooltipWidth(nativeEvent.layout.width)}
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
  // Without `overflow`, an iPhone would draw the border into a bitmap of more than a gigabyte.
  hole: { position: 'absolute', overflow: 'hidden', borderWidth: BACKDROP_SIZE },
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
