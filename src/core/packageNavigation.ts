import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';

/** What moves a navigator: the `navigation` of one of its screens. */
type NavigationHandle = Pick<
  NavigationProp<ParamListBase>,
  'canGoBack' | 'dispatch' | 'getParent' | 'getState' | 'goBack'
>;

interface Options {
  params?: object;
  navigation?: NavigationHandle;
}

/**
 * How a package with screens of its own moves from code that is no screen: between its screens, and `back` out of the
 * package, to the screen that opened it. Until it has been opened, and after it was closed, nothing happens.
 */
export function packageNavigation(onFailure: (error: unknown) => void = () => {}) {
  let host: NavigationHandle | undefined;
  let stack: NavigationHandle | undefined;

  /** While the navigator stands at its first screen, the one around it is asked. */
  function canGoBack(handle = host): boolean {
    let asked = handle;
    while (asked && asked.getState()?.index === 0 && asked.getParent()) asked = asked.getParent();
    return Boolean(asked?.canGoBack());
  }

  return {
    /** The handle of the route that shows the package. Nothing when it closes. */
    storeNavigation(handle?: NavigationHandle) {
      host = handle;
      if (!handle) stack = undefined;
    },
    /** The handle of the package's own stack. */
    storeStack(handle: NavigationHandle) {
      stack = handle;
    },
    /** Goes to a screen; one that is already in the stack is returned to and gets the new parameters. */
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
    /** Leaves this one screen in the stack. */
    resetStack(name: string, { params }: Options = {}, navigation = stack) {
      navigation?.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
    },
    replaceRoute(name: string, params?: object, navigation = stack) {
      navigation?.dispatch(StackActions.replace(name, params));
    },
  };
}

type PackageNavigation = ReturnType<typeof packageNavigation>;

/** For the screen that shows a package: `back` leaves that screen's route as long as it is there. */
export function useHostRoute({ storeNavigation }: PackageNavigation) {
  const host = useNavigation();
  useLayoutEffect(() => {
    storeNavigation(host as NavigationHandle);
    return () => storeNavigation();
  }, [host, storeNavigation]);
}

interface KeptStackProps {
  /** The package's own. */
  by: PackageNavigation;
  handle: NavigationHandle;
  children: ReactNode;
}

/** Stands in the `layout` of a package's stack, so that its screens can be reached. */
export function KeptStack({ by, handle, children }: KeptStackProps) {
  useLayoutEffect(() => by.storeStack(handle), [by, handle]);
  return children;
}
