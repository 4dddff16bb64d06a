/*
 * Draws stages side by side, each with a label and one dot per level, and a thumb on the chosen
 * level. The stages first report their layouts; the level edges, which the gestures and the thumb
 * need, exist only once all stages are measured. A drag or tap turns its x into the nearest level,
 * moves the thumb through local state and passes the level to `onSelect`. A changed `value` from
 * the parent replaces the local choice.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { Box } from '../Box';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { LEVEL_WIDTH, levelEdges, nearestLevel, type StageBox, stageOf } from './sliderStages';

export interface SliderStage {
  levels: number;
  label: ReactNode;
  /** One colour, or those of a gradient. */
  background: string | [string, string, ...string[]];
}

interface AnnotatedSliderPickerProps {
  stages?: SliderStage[];
  /**
   * Used for the first render only, and replaced by `value` where that is given.
   */
  initialValue?: number;
  /**
   * Only a change of this prop moves the thumb, so a customer's choice stays while the parent
   * passes the same number.
   */
  value?: number;
  onSelect?: (level: number) => void;
}

const THUMB = 10;
/** Throttles the reports while the slider is dragged, in milliseconds. */
const REPORT_INTERVAL = 300;

/** A slider over levels that are grouped into stages. A tap or a drag chooses the nearest level. */
export function AnnotatedSliderPicker({
  stages = [],
  initialValue = 0,
  value,
  onSelect,
}: AnnotatedSliderPickerProps) {
  const [selected, setSelected] = useState(initialValue);
  // Starts as undefined, so a `value` given on the first render counts as a change.
  const [previousValue, setPreviousValue] = useState<number>();
  if (value !== previousValue) {
    setPreviousValue(value);
    // Levels are numbered from 0 through all stages. With stages of 3 and 2 levels the highest is
    // 4, so a `value` of 9 becomes 4, and -1 becomes 0.
    const levels = stages.reduce((sum, stage) => sum + stage.levels, 0);
    if (value !== undefined) setSelected(Math.min(Math.max(value, 0), levels - 1));
  }

  const [boxes, setBoxes] = useState<StageBox[]>([]);
  // Layouts can arrive in any order and leave holes in `boxes`, so each stage is looked up instead
  // of comparing lengths.
  const isMeasured = stages.every((_, stage) => boxes[stage]);
  const edges = isMeasured ? levelEdges(stages, boxes) : [];
  const activeStage = stageOf(stages, selected);

  // Keeps the time of the last report across renders without causing one.
  const reportedAt = useSharedValue(0);
  const report = (level: number) => {
    reportedAt.value = Date.now();
    onSelect?.(level);
  };
  // Returns the level as well, because `selected` has its new value only in the next render.
  const selectNearest = (x: number) => {
    const level = nearestLevel(edges, x);
    setSelected(level);
    return level;
  };
  // The callbacks set React state and call the parent's function, so they have to run on the JS
  // thread.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .onUpdate(({ x }) => {
      const level = selectNearest(x);
      // The thumb follows each move, but the parent hears of it at most once per interval. The end
      // of the drag skips this check, so the last level isn't lost.
      if (Date.now() - reportedAt.value >= REPORT_INTERVAL) report(level);
    })
    .onEnd(({ x }) => report(selectNearest(x)));
  const tap = Gesture.Tap()
    .runOnJS(true)
    // By default, a press of more than half a second does nothing.
    .maxDuration(60_000)
    // A level can be tapped anywhere on its width. Its left edge marks its position.
    .onEnd(({ x }) => report(selectNearest(x - LEVEL_WIDTH / 2)));

  // In a race, the first gesture to become active cancels the other, so a drag doesn't also count
  // as a tap.
  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)}>
      <View collapsable={false} style={styles.picker}>
        {stages.map(({ levels, label, background }, stage) => (
          <View
            key={stage}
            onLayout={({ nativeEvent: { layout } }) =>
              setBoxes(before => Object.assign([...before], { [stage]: layout }))
            }
          >
            <StageLabel isActive={stage === activeStage}>{label}</StageLabel>
            <LinearGradient
              colors={typeof background === 'string' ? [background, background] : background}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.bar}
            >
              {Array.from({ length: levels }, (_, level) => (
                <Box key={level} width={LEVEL_WIDTH} alignItems="center">
                  <Box style={styles.dot} />
                </Box>
              ))}
            </LinearGradient>
          </View>
        ))}
        {edges[selected] !== undefined && (
          <Animated.View
            style={[
              styles.thumb,
              { left: edges[selected], transitionProperty: 'left', transitionDuration: 300 },
            ]}
          />
        )}
      </View>
    </GestureDetector>
  );
}

/** Looks like a bracket over its stage. */
function StageLabel({ isActive, children }: { isActive: boolean; children: ReactNode }) {
  const highlight = isActive && { backgroundColor: colors.primaryColor };
  return (
    <Box flexDirection="row" alignItems="center" opacity={isActive ? 1 : 0.7}>
      <Box style={[styles.tick, highlight]} />
      <Box style={[styles.line, highlight]} />
      <Box style={styles.pill}>
        <Text variant="defaults" fontSize={13} color={isActive ? 'primaryColor' : 'inactiveColor'}>
          {children}
        </Text>
      </Box>
      <Box style={[styles.line, highlight]} />
      <Box style={[styles.tick, highlight]} />
    </Box>
  );
}

/**
 * The thumb's centre is THUMB / 2 + THUMB / 2 = 10 above the bottom, just where the padding ends
 * and the stages' bars lie.
 */
const styles = StyleSheet.create({
  picker: { width: '100%', flexDirection: 'row', justifyContent: 'center', paddingBottom: THUMB },
  tick: { width: 1.2, height: 8, marginTop: 8 },
  line: { flex: 1, height: 1.2 },
  pill: { height: 20, paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.whiteText },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 1,
    marginTop: 20,
    overflow: 'hidden',
  },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.whiteText },
  thumb: {
    position: 'absolute',
    bottom: THUMB / 2,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: colors.primaryColor,
  },
});
