import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';

/** The part of React Navigation's `navigation` that is needed here. */
type NavigationHandle = Pick<
  NavigationProp<ParamListBase>,
  'canGoBack' | 'dispatch' | 'getParent' | 'getState' | 'goBack'
>;

interface Options<Params = object> {
  params?: Params;
  navigation?: NavigationHandle;
}

/**
 * Navigation for a package with its own screens, for code outside its components. It moves between the package's
 * screens, and `back` returns to the app's screen that opened it. While the package is closed, it does nothing.
 */
export function packageNavigation(onFailure: (error: unknown) => void = () => {}) {
  let host: NavigationHandle | undefined;
  let stack: NavigationHandle | undefined;

  /** At its first screen, a navigator passes the question on to its parent. */
  function canGoBack(handle = host): boolean {
    let navigator = handle;
    while (navigator && navigator.getState()?.index === 0 && navigator.getParent())
      navigator = navigator.getParent();
    return Boolean(navigator?.canGoBack());
  }

  return {
    /** Takes the `navigation` of the app's route that shows the package. Undefined when it closes. */
    storeNavigation(handle?: NavigationHandle) {
      host = handle;
      if (!handle) stack = undefined;
    },
    /** Takes the `navigation` of the package's own stack. */
    storeStack(handle: NavigationHandle) {
      stack = handle;
    },
    navigate(name: string, { params, navigation = stack }: Options = {}) {
      try {
        navigation?.dispatch(CommonActions.navigate(name, params, { pop: true }));
      } catch (error) {
        onFailure(error);
      }
    },
    canGoBack,
    /** Leaves the package. */
    back() {
      if (canGoBack()) host?.goBack();
    },
    resetStack(name: string, { params }: Options = {}, navigation = stack) {
      navigation?.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
    },
    replaceRoute(name: string, params?: object, navigation = stack) {
      navigation?.dispatch(StackActions.replace(name, params));
    },
  };
}

type Untyped = ReturnType<typeof packageNavigation>;

/** A screen with its options. `params` may be left out only if none of them is required. */
type Destination<Name extends string, ParamsByName> = {
  [Screen in Name]: Screen extends keyof ParamsByName
    ? object extends ParamsByName[Screen]
      ? [name: Screen, options?: Options<ParamsByName[Screen]>]
      : [name: Screen, options: Options<ParamsByName[Screen]> & { params: object }]
    : [name: Screen, options?: Options<never>];
}[Name];

/** `packageNavigation` for a package's screens. `ParamsByName` lists those that take parameters. */
export interface PackageNavigation<Name extends string, ParamsByName>
  extends Omit<Untyped, 'navigate' | 'resetStack' | 'replaceRoute'> {
  /** Goes to a screen. If it is in the stack already, this returns to it with the new parameters. */
  navigate(...screen: Destination<Name, ParamsByName>): void;
  /** Replaces the package's whole stack with this one screen. */
  resetStack(...screen: [...Destination<Name, ParamsByName>, navigation?: NavigationHandle]): void;
  replaceRoute<Screen extends Name>(
    name: Screen,
    params: Screen extends keyof ParamsByName ? ParamsByName[Screen] : undefined,
    navigation?: NavigationHandle,
  ): void;
}

/** For the app's screen that shows a package: while it is mounted, `back` leaves it. */
export function useHostRoute({ storeNavigation }: Pick<Untyped, 'storeNavigation'>) {
  const host = useNavigation();
  useLayoutEffect(() => {
    storeNavigation(host as NavigationHandle);
    return () => storeNavigation();
  }, [host, storeNavigation]);
}

interface PackageStackLayoutProps {
  /** What `packageNavigation` returned for the package. */
  packageNavigation: Pick<Untyped, 'storeStack'>;
  handle: NavigationHandle;
  children: ReactNode;
}

/** Belongs in the `layout` of a package's stack. Lets `packageNavigation` reach the package's screens. */
export function PackageStackLayout({
  packageNavigation: { storeStack },
  handle,
  children,
}: PackageStackLayoutProps) {
  useLayoutEffect(() => storeStack(handle), [storeStack, handle]);
  return children;
}
