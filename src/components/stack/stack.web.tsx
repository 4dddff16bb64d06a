import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import {
  createContext,
  memo,
  type ReactElement,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type FocusEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { after } from '#/core/clock';
import { returnFocus } from '#/platform/returnFocus';

/** How long the fade to a new page takes, in milliseconds. */
const FADE = 150;

type State = StackNavigationState<ParamListBase>;

interface Descriptor {
  options: NativeStackNavigationOptions;
  render: () => ReactElement;
}

/** Keeps a page hidden. Returns a function that shows it. */
const HidePageContext = createContext(() => () => {});

/** Keeps a page hidden while something in it is still loading. The page below stays visible until then. */
export function useHidePageWhile(isWaiting: boolean) {
  const hidePage = useContext(HidePageContext);
  useLayoutEffect(() => (isWaiting ? hidePage() : undefined), [hidePage, isWaiting]);
}

function Stack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    State,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);
  return render(<Pages state={state} descriptors={descriptors} />);
}

/** React Navigation's own stack for browsers swaps pages at once. A new page would be white until it is rendered. */
export const createStack = createNavigatorFactory(Stack) as unknown as typeof createNativeStackNavigator;

function Pages({ state, descriptors }: { state: State; descriptors: Record<string, Descriptor> }) {
  const { routes, index } = state;
  const front = routes[index].key;
  /** The last page that has fully appeared. */
  const [appeared, setAppeared] = useState(front);
  const isAppearing = appeared !== front && routes.some(({ key }) => key === appeared);
  // There is no transition when the customer goes back, nor for a page that has replaced another.
  if (appeared !== front && !isAppearing) setAppeared(front);
  return routes.map(({ key }, index) => (
    <Page
      key={key}
      descriptor={descriptors[key]}
      isFirst={index === 0}
      isFront={key === front}
      isShown={key === front || (isAppearing && key === appeared)}
      isAppearing={isAppearing && key === front}
      onAppeared={setAppeared}
      name={key}
    />
  ));
}

interface PageProps {
  descriptor: Descriptor;
  name: string;
  isFirst: boolean;
  isFront: boolean;
  isShown: boolean;
  isAppearing: boolean;
  onAppeared: (name: string) => void;
}

const Page = memo(function Page({
  descriptor,
  name,
  isFirst,
  isFront,
  isShown,
  isAppearing,
  onAppeared,
}: PageProps) {
  const hideOuterPage = useContext(HidePageContext);
  const [loadingCount, setLoadingCount] = useState(0);
  const isLoading = loadingCount > 0;
  const hidePage = () => {
    setLoadingCount(count => count + 1);
    // The first page of a journey also keeps the journey's own page hidden.
    const showOuterPage = isFirst ? hideOuterPage() : undefined;
    return () => {
      setLoadingCount(count => count - 1);
      showOuterPage?.();
    };
  };
  useEffect(() => {
    if (isAppearing && !isLoading) return after(FADE, () => onAppeared(name));
  }, [isAppearing, isLoading, name, onAppeared]);
  const focused = useRef<Element>(null);
  const rememberFocus = (event: FocusEvent) => {
    const [page, control] = [event.currentTarget, event.target] as unknown as Element[];
    // Focus events of a sheet's controls also reach the page.
    if (page.contains(control)) focused.current = control;
  };
  useEffect(() => {
    if (isFront && focused.current) returnFocus([focused.current]);
  }, [isFront]);
  return (
    <HidePageContext value={hidePage}>
      <View
        onFocus={rememberFocus}
        aria-hidden={!isFront}
        style={[
          StyleSheet.absoluteFill,
          descriptor.options.contentStyle,
          !isShown && styles.hidden,
          isAppearing && (isLoading ? styles.waiting : styles.fadingIn),
        ]}
      >
        {descriptor.render()}
      </View>
    </HidePageContext>
  );
});

const styles = StyleSheet.create({
  // With `display: 'none'`, tabs would have a width of 0. The library then unmounts all of them but the current one, and
  // what was typed in the others is lost.
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle,
  waiting: { opacity: 0 },
  fadingIn: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: `${FADE}ms`,
  } as ViewStyle,
});
